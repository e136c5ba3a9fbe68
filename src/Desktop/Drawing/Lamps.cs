using Quorin.Engine;

namespace Quorin.Desktop;

/// <summary>The point lights that matter most to one view; shaders take only a few.</summary>
sealed class Lamps
{
    const int Most = 8;

    readonly Vector4[] places = new Vector4[Most];
    readonly Vector4[] lights = new Vector4[Most];
    readonly List<(float Weight, PointLight Lamp)> candidates = [];
    int count;

    public void Choose(in Frustum sees, Vector3 eye)
    {
        candidates.Clear();
        foreach (var lamp in PointLight.Running)
        {
            var place = lamp.Object.Position;
            if (lamp.Intensity > 0 && sees.Touches(place, lamp.Range))
                candidates.Add((Vector3.Distance(place, eye) / lamp.Range, lamp));
        }
        if (candidates.Count > Most) candidates.Sort(static (a, b) => a.Weight.CompareTo(b.Weight));

        count = Math.Min(Most, candidates.Count);
        for (var i = 0; i < count; i++)
        {
            var lamp = candidates[i].Lamp;
            places[i] = new(lamp.Object.Position, lamp.Range);
            lights[i] = lamp.Colour.ToLight() * lamp.Intensity * 4;
        }
    }

    public void Apply(ShaderProgram program)
    {
        program.Set("lampCount", count);
        if (count == 0) return;

        program.Set("lampPlaces", places.AsSpan(0, count));
        program.Set("lampLights", lights.AsSpan(0, count));
    }
}
