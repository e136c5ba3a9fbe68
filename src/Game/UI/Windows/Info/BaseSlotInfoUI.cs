namespace Quorin;

/// <summary>What a panel says.</summary>
public abstract class BaseSlotInfoUI : Component
{
    public virtual void UpdateView() { }

    /// <summary>Places the controls, and the component itself beside them.</summary>
    public abstract void Build(Element place);
}
