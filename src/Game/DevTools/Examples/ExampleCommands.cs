using System.Globalization;

namespace Quorin;

/// <summary>Tries one mechanism alone.</summary>
static class ExampleCommands
{
    /// <summary>Those that need nothing but a camera to sit on.</summary>
    static readonly Type[] tools =
    [
        typeof(FreeMoveCamera), typeof(HiResScreenShots), typeof(Repainter), typeof(AIDebugger),
        typeof(RaycastCompoundTest), typeof(TestCameraRaycast), typeof(TestSeeShark), typeof(TestSounds), typeof(ArrowSpawnerTest), typeof(TestRaft),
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

    [ConsoleCommand("crumble", "shows how the nearest piece would fall apart; it stays")]
    static void Destruct()
    {
        var here = Camera.Running[^1].Object.Position;
        if (Scene.All<ParticleDestructionView>().MinBy(piece => Vector3.DistanceSquared(piece.Object.Position, here)) is { } view)
            ParticleManager.Instance.SpawnDestroyBuilding(view.Object.Position, view.Object.Rotation, view);
    }

    [ConsoleCommand("plants", "shows the plants of an island, or hides them")]
    static void ShowPlants(bool on = true)
    {
        foreach (var plant in Scene.All<MeshRenderer>().Where(static drawn => IslandPlants.IsPlant(drawn.Mesh))) plant.Enabled = on;
    }

    [ConsoleCommand("heights", "paints how high the ground lies around the camera, and says where the picture is")]
    static string PaintHeights()
    {
        var place = Camera.Running[^1].Object.Position;
        var map = new SceneObject("Heights") { Position = new(place.X - 32, 0, place.Z - 32) }.Add(new GroundHeightManager { maxHeight = 16 });
        map.Render();
        LiveObject.Destroy(map.Object);
        var file = Path.Combine(Storage.Folder, "heights.png");
        File.WriteAllBytes(file, PngWriter.Write(map.texture));
        return file;
    }

    [ConsoleCommand("numbers", "shows how languages read \"0,2\"")]
    static string Convert() => string.Join('\n', new[] { CultureInfo.CurrentCulture, CultureInfo.InvariantCulture, CultureInfo.GetCultureInfo("id-ID") }
        .Select(static culture => float.TryParse("0,2", NumberStyles.Float | NumberStyles.AllowThousands, culture, out var number) ? $"{number}" : "Can't parse"));
}
