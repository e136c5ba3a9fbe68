namespace Quorin.Engine;

/// <summary>Lets at most one of its toggles be on.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> members = [];

    /// <summary>Whether clicking the toggle that is on switches it off.</summary>
    public bool AllowsNone { get; set; }
    public IReadOnlyList<Toggle> Members => members;
    public Toggle? Active => members.Find(static t => t.IsOn);

    internal void Enter(Toggle toggle)
    {
        if (Active is not null) toggle.TurnOff(notify: false);
        members.Add(toggle);
    }

    internal void Leave(Toggle toggle) => members.Remove(toggle);
    internal bool MustKeep(Toggle toggle) => !AllowsNone && Active == toggle;

    internal void TurnOffOthers(Toggle chosen, bool notify)
    {
        foreach (var toggle in members.ToArray())
            if (toggle != chosen) toggle.TurnOff(notify);
    }
}
