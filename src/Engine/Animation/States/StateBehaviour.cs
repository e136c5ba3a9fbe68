namespace Quorin.Engine;

/// <summary>Game logic that belongs to a state; every animator has an instance of its own.</summary>
public abstract class StateBehaviour
{
    protected internal virtual void OnEnter(Animator animator, StateInfo state) { }
    protected internal virtual void OnFrame(Animator animator, StateInfo state) { }
    protected internal virtual void OnExit(Animator animator, StateInfo state) { }
}

/// <param name="Time">The share of the length that has passed. In a loop its whole part counts the rounds; otherwise it rests at 1.</param>
/// <param name="Length">In seconds, before any change of speed.</param>
public readonly record struct StateInfo(string Name, float Time, float Length, bool IsLoop);
