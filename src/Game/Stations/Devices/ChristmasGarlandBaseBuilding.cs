namespace Quorin;

public sealed class ChristmasGarlandBaseBuilding : UsedBuilding<SBIChristmasGarland>
{
    public GarlandLightType lightType;

    protected override void Load(SBIChristmasGarland record) => lightType = record.lightType;
    protected override void Save(SBIChristmasGarland record) => record.lightType = lightType;
}

public enum GarlandLightType : byte { None, On, Two }
