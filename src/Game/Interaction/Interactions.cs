namespace Quorin.Interaction;

/// <summary>What the player looks at and does with it.</summary>
public partial class Interactions : Component
{
    public bool canBuild, buildMode, paintingMode;

    public void BuildUIOff() => canBuild = buildMode = false;
    public void StandUp() => Object.InParents<Player>()!.CurrentState = PlayerState.Stay;
    public void WakeUpImmediately() => Object.InParents<Player>()!.CurrentState = PlayerState.Stay;
    public void Attack() { }
}
