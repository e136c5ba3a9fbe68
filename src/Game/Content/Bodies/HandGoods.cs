namespace Quorin;

/// <summary>Shows whatever the player has chosen and is no tool: a fish, a plank, a bucket on its way to the sea.</summary>
sealed class HandGoods : Component
{
    const float Largest = 0.24f;

    MeshRenderer look = null!;
    ItemType shown;
    Player player = null!;

    /// <summary>The fist holds the lower part, and big things are shown small.</summary>
    public static void Fit(MeshRenderer look, MeshData mesh)
    {
        var size = mesh.Max - mesh.Min;
        var scale = MathF.Min(1, Largest / MathF.Max(size.X, MathF.Max(size.Y, size.Z)));
        look.Mesh = mesh;
        look.Object.LocalScale = new(scale);
        look.Object.LocalPosition = -new Vector3(mesh.Centre.X, mesh.Min.Y + size.Y * 0.3f, mesh.Centre.Z) * scale;
    }

    protected override void OnCreated()
    {
        player = Object.InParents<Player>()!;
        look = new SceneObject("Goods", Object) { Layer = Layers.FirstPerson, Active = false }.Add(new MeshRenderer { CastsShadow = false });
    }

    protected override void OnLateFrame()
    {
        var item = Chosen();
        look.Object.Active = item != ItemType.None;
        if (item == shown || item == ItemType.None) return;

        shown = item;
        look.Object.LocalAngles = Vector3.Zero;
        Fit(look, ItemLooks.Get(DatabaseItem.IsDraftItem(item) ? ItemType.Flyer : item));
        if (item is ItemType.Bucket or ItemType.BucketFull) HangByHandle();
    }

    void HangByHandle()
    {
        var (mesh, o) = (look.Mesh!, look.Object);
        o.LocalAngles = HandBucket.Hanging;
        o.LocalPosition = Vector3.Transform(-new Vector3(mesh.Centre.X, mesh.Max.Y - HandBucket.Handle, mesh.Centre.Z) * o.LocalScale.X, o.LocalRotation);
    }

    ItemType Chosen()
    {
        var item = player.Inventory.activeSlot.slotModel?.GetItemType() ?? ItemType.None;
        var isInUse = player.armsAnimator.EatAnimNow || player.bucket.Object.Active || player.cupWater.Object.Active;
        var isTool = HeldThing.Of(item) is not null && item is not (ItemType.Bucket or ItemType.BucketFull);
        return isTool || isInUse || !player.InteractWithToolsState || player.fpsController.isInBed ? ItemType.None : item;
    }
}
