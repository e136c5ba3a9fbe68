namespace Quorin.Engine;

public abstract partial class Component
{
    // These reach disabled components too: who counts what is inside must not lose count.
    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerStay(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>Comes once, when two solid things begin to touch.</summary>
    protected internal virtual void OnContact(Contact contact) { }
}
