namespace Quorin;

/// <summary>Something that acts on a creature for a while.</summary>
public abstract class BaseBuff : Component
{
    public BuffType type;
    public bool active;

    public virtual void OnAdded() => active = true;
    public virtual void OnUpdate(float deltaTime) { }
    public virtual void OnEnd() => active = false;

    /// <summary>How it stands, and back to that.</summary>
    public virtual BaseBuffSaveData GetSaveData() => new();
    public virtual void SetSaveData(BaseBuffSaveData data) { }
}
