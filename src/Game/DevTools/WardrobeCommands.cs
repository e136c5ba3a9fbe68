namespace Quorin;

/// <summary>Lets a developer wear and pay for anything.</summary>
static class WardrobeCommands
{
    [ConsoleCommand("wear", "puts something on, for example: wear StrawHat #5E8FA8; the name of the other body changes into it: wear Female")]
    static void Wear(string name, string colour = "")
    {
        var player = Player.Instance;
        if (Enum.TryParse<SexPlayerType>(name, out var type))
        {
            player.SetSexPlayerType(type);
            return;
        }
        var body = player.CurrentCustomizationPlayer!;
        foreach (var view in body.categoryViews)
            for (var i = 0; i < view.skins.Length; i++)
                if (view.categoryData.items[i].id == name)
                {
                    view.skins[i].isLock = false;
                    if (colour != "") view.skins[i].selectedColor = Colour.Hex(colour);
                    body.SetState(view, i, SelectionState.Selected);
                }
        SaveLoadCustomizationManager.Instance.UpdateCustomizationData(player.SexPlayerType, body);
    }

    [ConsoleCommand("purse", "fills the purse with this many of each currency")]
    static void FillPurse(int count)
    {
        var purse = MoneyManager.Instance;
        purse.AddMoney(count - purse.boughtGame.Money, true);
        purse.AddMoneyTrade(count - purse.boughtGame.MoneyTrade, true);
        purse.AddMoneyPvPDoubloon(count - purse.boughtGame.MoneyPvPDoubloon, true);
    }
}
