namespace Quorin.InputSystem;

/// <summary>Finds keys that do two things at once. Windows have keys of their own, so only what works during play counts.</summary>
static class KeyConflicts
{
    static readonly int[] duringPlay = GameStateRow.Of(GameState.InGame).KeyMaps;

    public static bool IsShared(InputBinding binding) => OthersWith(binding).Any();

    /// <summary>What else the key of a binding does.</summary>
    public static IEnumerable<InputAction> OthersWith(InputBinding binding)
    {
        var player = Engine.Input.Player;
        var maps = player.Maps.Where(static map => duringPlay.Contains(map.Category)).ToArray();
        if (!maps.Any(map => map.Find(binding.Id) is not null)) return [];

        var others = maps.SelectMany(static map => map.Bindings).Where(b => b.Element == binding.Element && b.ActionId != binding.ActionId);
        return player.Actions.Where(action => others.Any(b => b.ActionId == action.Id));
    }
}
