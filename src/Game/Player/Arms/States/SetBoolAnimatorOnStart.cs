namespace Quorin.Animations;

/// <summary>Gives the animator beside it a switch whenever it is shown.</summary>
public sealed class SetBoolAnimatorOnStart : Component
{
    public string key = "RaftAttack";
    public bool value = true;

    protected override void OnEnabled() => Get<Animator>()?.Set(key, value);
}
