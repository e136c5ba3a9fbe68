namespace Quorin.Saves;

// Carpets lie flat on the floor. For most of them, the saved height is ignored.

public sealed class SBICarpet : SavingBuildableItem
{
    protected override void Place(SceneObject piece)
    {
        base.Place(piece);
        piece.LocalPosition = position with { Y = 0.096f };
    }
}

public sealed class SBICabanCarpet : SavingBuildableItem
{
    protected override void Place(SceneObject piece) => LayFlat(piece, 0.092f);
}

public sealed class SBIDeerCarpet : SavingBuildableItem
{
    public bool isSantaCarpet;

    protected override bool IsVariant => isSantaCarpet;

    protected override void Place(SceneObject piece)
    {
        if (piece.Get<BaseBuilding>()?.buildItemId == BuildItemId.DeerCarpet) LayFlat(piece, 0.095f);
        else base.Place(piece);
    }
}

public sealed class SBIRagSmall : SavingBuildableItem
{
    protected override void Place(SceneObject piece)
    {
        if (piece.Parent is null) base.Place(piece);
        else LayFlat(piece, 0.096f);
    }
}
