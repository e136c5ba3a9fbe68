namespace Quorin.UI.Windows;

/// <summary>Gives any item by its number.</summary>
public sealed class CheatAddCustomItem : CheatSubPanel
{
    public TextField itemIdInput = null!, countInput = null!;

    public void AddItem() => ItemCommands.GiveByNumber(itemIdInput.Text, countInput.Text);

    protected override void BuildBody(Element body)
    {
        itemIdInput = body.TextField(hintKey: "Cheats/ItemNumber");
        countInput = body.TextField("1", hintKey: "Cheats/Count");
        body.Button("Cheats/Add", AddItem, Theme.PrimaryButton);
    }
}
