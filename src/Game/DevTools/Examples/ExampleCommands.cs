using System.Globalization;

namespace Quorin;

/// <summary>Tries one mechanism alone.</summary>
static class ExampleCommands
{
    /// <summary>Those that need nothing but a camera to sit on.</summary>
    static readonly Type[] tools =
    [
        typeof(FreeMoveCamera), typeof(HiResScreenShots), typeof(Repainter), typeof(AIDebugger),
        typeof(RaycastCompoundTest), typeof(TestCameraRaycast), typeof(TestSeeShark), typeof(TestSounds), typeof(ArrowSpawnerTest),
    ];

    [ConsoleCommand("tool", "puts a scene tool on the camera, or takes it away again, for example: tool AIDebugger; without a name, lists them")]
    static string Toggle(string name = "")
    {
        if (tools.FirstOrDefault(tool => tool.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is not { } type) return string.Join('\n', tools.Select(static tool => tool.Name));

        var eye = Camera.Running[^1].Object;
        if (eye.Components.FirstOrDefault(part => part.GetType() == type) is { } there) LiveObject.Destroy(there);
        else eye.Add(type);
        return "";
    }

    [ConsoleCommand("shadows", "lets light throw shadows, or not")]
    static void SetShadows(bool on = true) => Quality.Shadows = on ? ShadowQuality.Soft : ShadowQuality.Off;

    [ConsoleCommand("textures", "shows textures in full, half or quarter size: 0, 1 or 2")]
    static void SetQualitySettings(int level)
    {
        if (level is >= 0 and <= 2) Quality.Textures = (TextureQuality)level;
    }

    [ConsoleCommand("numbers", "shows how languages read \"0,2\"")]
    static string Convert() => string.Join('\n', new[] { CultureInfo.CurrentCulture, CultureInfo.InvariantCulture, CultureInfo.GetCultureInfo("id-ID") }
        .Select(static culture => float.TryParse("0,2", NumberStyles.Float | NumberStyles.AllowThousands, culture, out var number) ? $"{number}" : "Can't parse"));
}
