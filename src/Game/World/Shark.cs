namespace Quorin;

/// <summary>The shark.</summary>
public partial class Shark : Component
{
    SharkBehavior behavior;

    public void LoadGameConfig(SharkBehavior behavior) => this.behavior = behavior;

    /// <summary>Leaves off attacking. It shows up where the world wants it and nobody is being taught.</summary>
    public void Init(bool resetPosition) => Enabled = behavior != SharkBehavior.None && TutorialManager.Instance is not { IsTutor: true };
}
