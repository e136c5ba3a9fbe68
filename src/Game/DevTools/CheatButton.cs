namespace Quorin;

/// <summary>Opens the cheat panel; only developers see it.</summary>
public sealed class CheatButton : Component
{
    public void SetVisible(bool visible) => Object.Active = visible;
}
