namespace Quorin;

public sealed class CallboardBaseBuilding : UsedBuilding<SBICallboard>
{
    public string? CurrentCaption { get; set; }

    protected override void Load(SBICallboard record) => CurrentCaption = record.caption;
    protected override void Save(SBICallboard record) => record.caption = CurrentCaption;
}

public sealed class PointerBaseBuilding : UsedBuilding<SBIPointer>
{
    public string CurrentCaption { get; set; } = "";

    protected override void Load(SBIPointer record) => CurrentCaption = record.caption ?? "";
    protected override void Save(SBIPointer record) => record.caption = CurrentCaption;
}
