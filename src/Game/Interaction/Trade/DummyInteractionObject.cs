namespace Quorin.Interaction;

/// <summary>Buys what the wooden figure wears.</summary>
public sealed class DummyInteractionObject : InteractionObject
{
    public DummyTrade DummyTrade = null!;

    public override void Interact(Player instigator, bool forceAction) { }
}
