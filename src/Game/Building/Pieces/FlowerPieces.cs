namespace Quorin;

public sealed class PotBaseBuilding : UsedBuilding<SBIPot>
{
    public FlowerType flowerType;

    protected override void Load(SBIPot record) => flowerType = record.flowerType;
    protected override void Save(SBIPot record) => record.flowerType = flowerType;
}

public sealed class VaseBaseBuilding : UsedBuilding<SBIVase>
{
    public FlowerType flowerType;

    protected override void Load(SBIVase record) => flowerType = record.flowerType;
    protected override void Save(SBIVase record) => record.flowerType = flowerType;
}

public enum FlowerType { None, Poinsettia, Herbar, Strelitzia }
