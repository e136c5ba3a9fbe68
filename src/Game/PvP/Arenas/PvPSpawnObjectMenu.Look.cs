namespace Quorin.UI.Windows;

public sealed partial class PvPSpawnObjectMenu
{
    ItemTypeDropdown ItemTypeDropdown = null!;
    TextField QuantityInputField = null!, CooldownInputField = null!, TeamIdInputField = null!;

    protected override void Build(Element screen)
    {
        var body = screen.Dialog("Arena/Place", 760);
        var items = MatchTemplates.Prizes.Prepend(ItemType.None).ToList();
        var row = Row("Arena/Item");
        var list = row.DropDown([], 0).Element.Growing();
        ItemTypeDropdown = list.Object.Add(new ItemTypeDropdown { dropdown = list.Object.Get<DropDown>()!, Items = items });
        QuantityInputField = Row("Arena/Count").TextField("1", 4);
        CooldownInputField = Row("Arena/Cooldown").TextField("20", 4);
        TeamIdInputField = Row("Arena/Team").TextField("1", 1);
        var buttons = body.Row();
        buttons.Button("Arena/PlaceItem", Button_SpawnItem).Element.Growing();
        buttons.Button("Arena/PlaceStart", Button_SpawnTeamPoint).Element.Growing();
        buttons.Button("Arena/PlaceFlag", Button_SpawnFlag).Element.Growing();
        body.Button("Buttons/Cancel", CloseWindow);

        Element Row(string key)
        {
            var line = body.Row();
            line.Label(key).Growing().Fitting(false, false);
            return line;
        }
    }

    protected override void OnFrame()
    {
        if (WantsBack()) CloseWindow();
    }
}
