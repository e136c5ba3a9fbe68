namespace Quorin;

/// <summary>What a building piece costs.</summary>
public sealed class BuildingReceipt : Receipt
{
    public required BuildOutput output;

    public BaseItem output_item => output.item;
    public BuildItemId output_buildItemId => output.buildItemId;

    public override BaseItem GetOutputItem() => output.item;
    public BuildItemId GetOutputBuildType() => output.buildItemId;
}

public sealed record BuildOutput(BaseItem item, BuildItemId buildItemId);
