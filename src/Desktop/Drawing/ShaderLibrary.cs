namespace Quorin.Desktop;

/// <summary>What a shader must be able to do; each combination is a program of its own.</summary>
[Flags]
enum ShaderNeeds
{
    None = 0,
    /// <summary>Write finished colours, because no later step develops the picture.</summary>
    Direct = 1,
    Shadows = 2,
    Soft = 4,
    Skinned = 8,
    Textured = 16,
    /// <summary>See through the water.</summary>
    Clear = 32,
    Glow = 64,
    /// <summary>Parts of the mesh move in the wind.</summary>
    Windy = 128,
}

/// <summary>Builds programs when they are first asked for.</summary>
sealed class ShaderLibrary
{
    readonly Dictionary<(string Vertex, string Fragment, ShaderNeeds Needs), ShaderProgram> programs = [];

    public ShaderProgram Get(string vertex, string fragment, ShaderNeeds needs = ShaderNeeds.None)
    {
        if (programs.TryGetValue((vertex, fragment, needs), out var program)) return program;

        string[] defines = [.. Enum.GetValues<ShaderNeeds>().Where(n => n != 0 && needs.HasFlag(n)).Select(n => n.ToString().ToUpperInvariant())];
        return programs[(vertex, fragment, needs)] = new(vertex, fragment, defines);
    }
}
