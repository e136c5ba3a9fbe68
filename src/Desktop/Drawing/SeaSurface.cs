namespace Quorin.Desktop;

/// <summary>Rings around the eye, dense at its feet and wide at the horizon.</summary>
sealed unsafe class SeaSurface
{
    const int Spokes = 112;
    const float First = 0.35f, Last = 1400, Growth = 1.075f;

    readonly uint array = Gl.NewVertexArray();
    readonly int cornerCount;

    public SeaSurface()
    {
        var corners = new List<Vector3> { Vector3.Zero };
        var triangles = new List<ushort>();
        for (var radius = First; radius < Last; radius *= Growth) AddRing(corners, triangles, radius);
        cornerCount = triangles.Count;

        Gl.BindVertexArray(array);
        Gl.BindBuffer(Gl.ArrayBuffer, Gl.NewBuffer());
        Gl.BufferData<Vector3>(Gl.ArrayBuffer, corners.ToArray(), Gl.StaticDraw);
        Gl.Attribute(0, 3, Gl.Float, false, sizeof(Vector3), 0);
        Gl.BindBuffer(Gl.ElementBuffer, Gl.NewBuffer());
        Gl.BufferData<ushort>(Gl.ElementBuffer, triangles.ToArray(), Gl.StaticDraw);
    }

    public void Draw()
    {
        Gl.BindVertexArray(array);
        Gl.DrawElements(0, cornerCount, 1);
    }

    static void AddRing(List<Vector3> corners, List<ushort> triangles, float radius)
    {
        var outer = corners.Count;
        var inner = outer - Spokes;
        for (var i = 0; i < Spokes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Spokes);
            corners.Add(new(cos, radius, sin));
            int next = (i + 1) % Spokes;
            if (outer == 1)
                triangles.AddRange([0, (ushort)(outer + next), (ushort)(outer + i)]);
            else
                triangles.AddRange([
                    (ushort)(inner + i), (ushort)(outer + next), (ushort)(outer + i),
                    (ushort)(inner + i), (ushort)(inner + next), (ushort)(outer + next)]);
        }
    }
}
