namespace Quorin;

/// <summary>The top of a stove, for a longer chimney.</summary>
public sealed class KaminExpandTriggerCollider : LiftExpandTriggerCollider
{
    protected override bool LevelsRoot => true;

    protected override void Start(BasePoolingBuilding piece)
    {
        if (piece is KaminExpandBaseBuilding chimney && piece.Object.InParents<KaminBaseBuilding>() is { } stove) chimney.OnBuildHammer(stove);
        else piece.OnBuildHammer();
    }
}
