namespace Quorin;

public sealed class PalmBox : Component, IStation<SBIPalmBox>
{
    public bool gotDirt, gotSeeds, wet;

    /// <summary>How far the palm has grown.</summary>
    public float currAnimTime;
    public float wetTimer;
    public Coconut nut_1_script = new(), nut_2_script = new(), nut_3_script = new();

    public void Reset() => Load(new());

    public void Load(SBIPalmBox record)
    {
        gotDirt = record.dirt;
        gotSeeds = record.seed;
        wet = record.wet;
        currAnimTime = record.animTime;
        wetTimer = record.savingWetTimer;
        nut_1_script.currSize = record.savingNut1Size;
        nut_2_script.currSize = record.savingNut2Size;
        nut_3_script.currSize = record.savingNut3Size;
    }

    public void Save(SBIPalmBox record)
    {
        record.dirt = gotDirt;
        record.seed = gotSeeds;
        record.wet = wet;
        record.animTime = currAnimTime;
        record.savingWetTimer = wetTimer;
        record.savingNut1Size = nut_1_script.currSize;
        record.savingNut2Size = nut_2_script.currSize;
        record.savingNut3Size = nut_3_script.currSize;
    }
}
