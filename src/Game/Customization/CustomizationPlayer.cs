namespace Quorin;

/// <summary>A whole body, as others see it.</summary>
public class CustomizationPlayer : Component
{
    public Player? playerOwner;
    public string playerName = "";
    public SexPlayerType SexPlayerType;

    public Player? PlayerOwner => playerOwner ??= Object.InParents<Player>();
}
