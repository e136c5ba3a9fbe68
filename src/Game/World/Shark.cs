namespace Quorin;

/// <summary>The shark.</summary>
public partial class Shark : Component
{
    SharkBehavior behavior;

    public void LoadGameConfig(SharkBehavior behavior) => this.behavior = behavior;
}
