namespace Quorin.Weapons;

/// <summary>A tool or weapon. It lives on its player from the start and is taken out and put away.</summary>
public abstract class BaseWeapon : Component
{
    protected bool wasActivate;
    protected bool isInitialized;

    public bool IsInitialized => isInitialized;

    public virtual void OnActivate()
    {
        wasActivate = true;
        if (!isInitialized) Initialize();
    }

    public virtual void Initialize() => isInitialized = true;

    /// <summary>Harmless for a weapon that is not out.</summary>
    public virtual void OnDeactivate() { }

    public virtual void OnWelcomeBeginAnim()
    {
        if (wasActivate) Object.Active = false;
    }

    public virtual void OnWelcomeEndAnim()
    {
        if (wasActivate) Object.Active = true;
    }
}
