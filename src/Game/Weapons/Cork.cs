namespace Quorin.Weapons;

/// <summary>The float on the fishing line.</summary>
public partial class Cork : Component
{
    public bool isFreeFromRod;

    public void RPC_ResetImmidiatly() => isFreeFromRod = false;
}
