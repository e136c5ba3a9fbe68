using System.Reflection;
using Quorin.Engine;
using Raylib_cs;

namespace Quorin.Desktop;

/// <summary>One pair of shader sources from the Shaders folder, with its uniforms by name.</summary>
sealed class ShaderProgram
{
    // One slot for each name in all programs, so that what was bound for one of them stays right for the next.
    static readonly Dictionary<string, int> slots = [];

    readonly uint id;
    readonly Dictionary<string, int> places = [];

    /// <param name="vertex">The name of the .vs source.</param>
    /// <param name="fragment">The name of the .fs source.</param>
    /// <param name="defines">Switches that the sources ask for by #ifdef.</param>
    public ShaderProgram(string vertex, string fragment, params string[] defines)
    {
        var shader = Raylib.LoadShaderFromMemory(Source($"{vertex}.vs", defines), Source($"{fragment}.fs", defines));
        if (shader.Id == Rlgl.GetShaderIdDefault()) throw new InvalidOperationException($"The shader {vertex}/{fragment} cannot be built; see the log above");
        id = shader.Id;
    }

    public void Use() => Gl.UseProgram(id);

    public void Set(string name, int value) => Gl.Uniform(Place(name), value);
    public void Set(string name, float value) => Gl.Uniform(Place(name), value);
    public void Set(string name, Vector2 value) => Gl.Uniform(Place(name), value);
    public void Set(string name, Vector3 value) => Gl.Uniform(Place(name), value);
    public void Set(string name, Vector4 value) => Gl.Uniform(Place(name), value);
    public void Set(string name, ReadOnlySpan<Vector4> values) => Gl.Uniform(Place(name), values);
    public void Set(string name, Matrix4x4 value) => Gl.Uniform(Place(name), [value]);
    public void Set(string name, ReadOnlySpan<Matrix4x4> values) => Gl.Uniform(Place(name), values);

    public void SetTexture(string name, uint texture)
    {
        var place = Place(name);
        if (place < 0) return;

        if (!slots.TryGetValue(name, out var slot)) slots[name] = slot = slots.Count + 1;
        Gl.BindTexture(slot, texture);
        Gl.Uniform(place, slot);
    }

    int Place(string name)
    {
        if (!places.TryGetValue(name, out var place)) places[name] = place = Gl.UniformPlace(id, name);
        return place;
    }

    static string Source(string file, string[] defines)
    {
        var text = Find(file) ?? throw new FileNotFoundException($"There is no shader source {file}");
        text = text.Replace("#include", Find("common.glsl"));
        return "#version 330\n" + string.Concat(defines.Select(d => $"#define {d}\n")) + text;
    }

    static string? Find(string file)
    {
        var assembly = Assembly.GetExecutingAssembly();
        var name = assembly.GetManifestResourceNames().FirstOrDefault(n => n.EndsWith($"Shaders.{file}", StringComparison.Ordinal));
        if (name is null) return null;

        using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
