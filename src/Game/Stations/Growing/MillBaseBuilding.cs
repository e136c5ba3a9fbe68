namespace Quorin;

public sealed class MillBaseBuilding : UsedBuilding<SBIMill>
{
    MillModel millModel = new();

    public MillModel GetModel() => millModel.Copy();

    protected override void Load(SBIMill record) => millModel = record.model ??= new();

    // A new record follows the mill until the mill first says that it changed.
    protected override void Save(SBIMill record) => record.model = record.model is null ? millModel : GetModel();
}
