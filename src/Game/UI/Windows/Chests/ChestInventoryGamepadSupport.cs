namespace Quorin;

public sealed class ChestInventoryGamepadSupport : CellsGamepadSupport<ChestInventoryWindow>
{
    protected override void ReadMore(InputPlayer input)
    {
        if (input.Down(ActionIds.Rename) && Window.CanRename) Window.Button_RenameChestName();
        else base.ReadMore(input);
    }
}
