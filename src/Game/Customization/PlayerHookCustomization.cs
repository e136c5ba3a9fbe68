namespace Quorin;

/// <summary>The looks of a player's hook.</summary>
public sealed class PlayerHookCustomization : Component
{
    public CustomizationModelActivator hookCustomization = null!;
    public SexPlayerType currentSexPlayerType;
}
