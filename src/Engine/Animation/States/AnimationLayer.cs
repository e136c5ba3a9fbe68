namespace Quorin.Engine;

/// <summary>States of which one is current. A later layer covers the earlier ones where its motion reaches.</summary>
public sealed class AnimationLayer
{
    readonly List<AnimationState> states = [];

    internal AnimationLayer(AnimationSet set, string name, string[] mask) => (Set, Name, Mask) = (set, name, mask);

    public string Name { get; }

    /// <summary>Carries the ways that lead out of every state.</summary>
    public AnimationState Any { get; } = new("Any", null);

    internal AnimationSet Set { get; }
    internal string[] Mask { get; }
    internal IReadOnlyList<AnimationState> States => states;

    /// <summary>The first state added is the one a layer starts in. Without a motion it leaves the body to the layers below.</summary>
    public AnimationState State(string name, Motion? motion = null)
    {
        var state = new AnimationState(name, motion);
        states.Add(state);
        return state;
    }

    /// <summary>A state that a trigger of the same name starts from anywhere, and that ends in the first state.</summary>
    public AnimationState Gesture(string trigger, Motion motion, float blend = AnimationState.UsualBlend)
    {
        if (states.Count == 0) throw new InvalidOperationException($"{Name} needs a state to return to before the gesture {trigger}.");

        Set.Triggers(trigger);
        Any.To(trigger, blend, trigger);
        return State(trigger, motion).Then(states[0].Name, blend);
    }

    internal AnimationState? Find(string name) => states.Find(s => s.Name == name);
}
