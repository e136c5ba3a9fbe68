namespace Quorin.AI;

/// <summary>What an animal does in every thought for as long as it is in a state.</summary>
public sealed record AI_Action(Action<AICharacter> Act);

/// <summary>A question about an animal. Asking may change it: some find a target, some set a goal.</summary>
public sealed record AI_Decision(Func<AICharacter, bool> Decide);

/// <summary>Where an answer leads. Without a state the animal stays in the present one.</summary>
public sealed record AI_Transition(AI_Decision Decision, AI_State? TrueState = null, AI_State? FalseState = null);

/// <summary>One way to behave. The first transition that leads elsewhere is taken, and the rest is not asked.</summary>
public sealed class AI_State(string name, params AI_Action[] actions)
{
    public string Name { get; } = name;
    public AI_Action[] Actions { get; } = actions;
    public AI_Transition[] Transitions { get; set; } = [];

    public void UpdateState(AICharacter character)
    {
        foreach (var action in Actions) action.Act(character);
        foreach (var (decision, yes, no) in Transitions)
            if ((decision.Decide(character) ? yes : no) is { } next)
            {
                character.TransitionToState(next);
                return;
            }
    }

    public override string ToString() => Name;
}
