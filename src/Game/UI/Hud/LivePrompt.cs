namespace Quorin.UI;

/// <summary>Names what a press does just now, where one key does several things.</summary>
sealed class LivePrompt : Component
{
    public required Label Text;
    public required Func<Player, string> Key;

    protected override void OnLateFrame()
    {
        if (Player.Instance is { } player) Text.Key = Key(player);
    }
}
