namespace Quorin.Engine;

/// <summary>On or off; in a group one at a time.</summary>
public class Toggle : Selectable, IPointerClick, ISubmit
{
    bool isOn;

    public Action<bool>? Changed { get; set; }

    /// <summary>Shown while it is on, such as a tick.</summary>
    public SceneObject? Mark
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Leave(this);
            field = value;
            value?.Enter(this);
        }
    }

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value || (!value && Group?.MustKeep(this) == true)) return;

            SetSilently(value);
            Changed?.Invoke(isOn);
        }
    }

    public override bool IsChosen => isOn;

    /// <summary>Sets the state without telling anybody.</summary>
    public void SetSilently(bool on)
    {
        isOn = on;
        ShowMark();
        if (on) Group?.TurnOffOthers(this);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (!IsUsable) return;

        Used();
        IsOn = !IsOn;
    }

    internal void TurnOff()
    {
        if (!isOn) return;

        SetSilently(false);
        Changed?.Invoke(false);
    }

    protected internal override void OnDestroyed() => Group = null;

    void ShowMark()
    {
        if (Mark.IsAlive()) Mark.Active = isOn;
    }
}
