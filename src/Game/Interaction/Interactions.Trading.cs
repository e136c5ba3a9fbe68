namespace Quorin.Interaction;

public partial class Interactions
{
    /// <summary>The trader whom the player last dealt with.</summary>
    public TraderOnRaft? lastTraderInteraction;
}
