namespace Quorin.AI.Transport;

/// <summary>The trawler's crate lies in the water at once.</summary>
public sealed class TraulerDrop : TransportDropPickable
{
    protected override void Head(Vector3 targetPos)
    {
        target = targetPos;
        Float();
    }
}
