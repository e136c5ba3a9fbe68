namespace Quorin;

/// <summary>What is different while players fight each other. Whoever has a rule to follow asks for it here by its name.</summary>
public sealed record RoomRules
{
    static readonly RoomRules world = new(), match = new()
    {
        KeepsWorld = false,
        HasDebris = false,
        HasWeather = false,
        HasVisitors = false,
        WarnsOfShark = false,
        BringsSharks = false,
        SwaysOnWaves = false,
        MayCraft = false,
        WearsTools = false,
        AsksBeforeRemoval = false,
        IsFight = true,
    };

    public static RoomRules Current => LobbyController.IsPvPRoom ? match : world;

    /// <summary>The world and what players carry are saved, and sent to those who come.</summary>
    public bool KeepsWorld { get; private init; } = true;
    public bool HasDebris { get; private init; } = true;

    /// <summary>Hours pass, and the sky with them.</summary>
    public bool HasWeather { get; private init; } = true;

    /// <summary>Ships, planes and the trader pass by.</summary>
    public bool HasVisitors { get; private init; } = true;

    /// <summary>The HUD warns of the shark.</summary>
    public bool WarnsOfShark { get; private init; } = true;

    /// <summary>Some time after a shark has died the next one comes.</summary>
    public bool BringsSharks { get; private init; } = true;
    public bool SwaysOnWaves { get; private init; } = true;

    /// <summary>Bag and crafting can be opened.</summary>
    public bool MayCraft { get; private init; } = true;
    public bool WearsTools { get; private init; } = true;
    public bool AsksBeforeRemoval { get; private init; } = true;

    /// <summary>Players hurt each other, begin with a kit, and come back after a death.</summary>
    public bool IsFight { get; private init; }
}
