namespace Quorin.Engine;

/// <summary>A call as a step of a sequence.</summary>
sealed class TweenCall(Action call) : Tween
{
    internal override float Length => 0;
    private protected override void Begin() => Call(call);
    private protected override void Show(float time) { }
}
