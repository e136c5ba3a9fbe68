namespace Quorin;

public static class DeckScene
{
    const float Morning = 9.5f;
    const float Tile = 1.5f, Deck = 1.09f;

    public static void Build()
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        SeaColliders.Build();
        var services = new SceneObject("Services");
        services.Add<LayerManager>();
        services.Add<AudioManager>();
        services.Add<DatabaseItem>();
        services.Add<CursorManager>();
        services.Add<InputMapperGamepadSupport>();
        services.Add<InputController>();
        services.Add<SaveLoadManager>().SavingData.ResetSave();
        // Without windows there is nothing for its keys to open.
        services.Add(new GameManager { gameState = GameState.InGame, Enabled = false });

        var raft = RaftScenery.Build();
        foreach (var floor in raft.Children.Where(part => part.Name == "Floor")) MakeFirm(floor);
        RaftScenery.Scatter(60, 60);
        new SceneObject("Arrival").Add<DeckVisitor>();
        DaySky.Show(WeatherPresets.DayNightCycle, (float?)GameProgram.Options.TimeOfDay?.TotalHours ?? Morning, 0.2f, sun);
    }

    static void MakeFirm(SceneObject floor)
    {
        floor.Layer = Layers.Raft;
        floor.Add(new BoxCollider { Size = new(Tile, 0.3f, Tile), Centre = new(0, Deck - 1 - 0.15f, 0) });
        // Swimmers who push against the raft climb it.
        var edge = new SceneObject("Edge", floor) { Tag = "CharBlocker", LocalPosition = new(0, -0.4f, 0) };
        edge.Add(new BoxCollider { Size = new(Tile + 0.2f, 0.6f, Tile + 0.2f), IsTrigger = true });
    }
}
