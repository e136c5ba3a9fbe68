namespace Quorin;

/// <summary>The loot in a piece of debris. Emptied, it drifts away, and another one comes.</summary>
public sealed class WaterPickable : BasePickable
{
    /// <summary>What is seen of it.</summary>
    public SceneObject look = null!;

    WaterFloating? waterFloating;

    public WaterFloating? WaterFloating => waterFloating;

    /// <summary>What is inside depends on the player and on the tutorial.</summary>
    public static bool CanFillProps() => Player.HasInstance && TutorialManager.Instance is not null;

    public void FillingProps()
    {
        var random = NewDice();
        if (DebrisLoot.Of(waterPickableType) is not { } rows) return;

        SlotModel.Init(rows.Count);
        for (var slot = 0; slot < rows.Count; slot++)
            if (rows[slot].Draw(random) is > 0 and var quantity) SlotModel.AddToModel(slot, rows[slot].Item, quantity);
    }

    public override void OnPickUp() => Reach(Take);
    public override void CallDestroy() => waterFloating?.Respawn();

    protected override void OnCreated()
    {
        base.OnCreated();
        waterFloating = Get<WaterFloating>();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        DebrisTemplates.Vary(look, waterPickableType, NewDice());
        if (CanFillProps()) FillingProps();
        else Run(FillLater());
    }

    /// <summary>Everybody in a room draws the same things, because all take the view's number as seed.</summary>
    Random NewDice() => new(ViewID > 0 ? ViewID : (int)Random.Shared.Next());

    System.Collections.IEnumerator FillLater()
    {
        yield return Wait.Until(CanFillProps);
        FillingProps();
    }

    bool Take()
    {
        BaseUIManager.Instance.buttonInteract.Active = false;
        waterFloating?.TakeOffHook(damagedHook: true);
        if (!PickupSlotModel(updateOrDestroy: true, validateOnMaster: true)) return false;

        Player.Instance.Stats.AddExp(AddExpType.WaterPickupItem, 1);
        return true;
    }
}
