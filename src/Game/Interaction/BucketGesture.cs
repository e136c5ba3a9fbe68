namespace Quorin.Interaction;

/// <summary>Turns the player towards something, and lets him draw or pour. Meanwhile he stands still and keeps the bucket.</summary>
static class BucketGesture
{
    /// <summary>After so long the gesture has ended, whether the arms said so or not.</summary>
    const float Longest = 5, OfOthers = 2;

    /// <param name="done">Only when the water really flowed.</param>
    public static void Play(Player player, SceneObject target, float turnSeconds, Action flow, Action done)
    {
        var head = player.rotateX;
        var isFlowing = false;
        SetFree(player, false);
        var sequence = Tween.Sequence(player, Interactions.BucketInteract)
            .Append(Tween.Turn(head, Rotations.Looking(target.Position - head.Position), turnSeconds))
            .Append(() =>
            {
                isFlowing = true;
                player.armsAnimator.canUse = false;
                flow();
                player.armsAnimator.ItemUseAnim(true);
            })
            .Wait(player.IsLocal ? Longest : OfOthers)
            .OnKill(End);
        sequence.OnUpdate(() =>
        {
            if (isFlowing && player.IsLocal && player.armsAnimator.canUse) sequence.Kill();
        });

        void End()
        {
            if (!player.IsAlive()) return;

            FaceAhead(player);
            SetFree(player, true);
            player.armsAnimator.canUse = false;
            player.bucket.DeactiveObject();
            if (isFlowing) done();
        }
    }

    /// <summary>Each pour wears the bucket; the last one breaks it.</summary>
    public static void Empty(Player player, SlotModel slot)
    {
        // Something else may lie there by now.
        if (!slot.IsItemType(ItemType.BucketFull)) return;

        if (SaveLoadManager.Instance.GameConfig.DamageItemType != DamageItemType.None) DatabaseItem.Instance.DamageItem(slot);
        if (slot.propCond[0] < 1) slot.Clear();
        else slot.Put(ItemType.Bucket, 1, slot.propCond[0], 1, slot.data[0]);
    }

    static void SetFree(Player player, bool isFree)
    {
        player.fpsController.Enabled = isFree;
        player.cameraControll.AllowInputControl = isFree;
        if (!player.IsLocal) return;

        GameManager.Instance.IsBlockedSwitchSlot = !isFree;
        BaseUIManager.Instance.CanUseInventory = isFree;
        BaseUIManager.Instance.buttonInteract.Active = false;
    }

    /// <summary>The head has turned alone; now the body follows it.</summary>
    static void FaceAhead(Player player)
    {
        var cameras = player.cameraControll;
        var angles = cameras.rotateX.Angles;
        cameras.rotateY.Angles = cameras.rotateY.Angles with { Y = angles.Y };
        cameras.rotateX.LocalAngles = new(angles.X, 0, 0);
        cameras.mouseLook.SaveLocalRotationValues();
        cameras.needUpdateRotation = false;
    }
}
