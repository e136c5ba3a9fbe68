namespace Quorin;

public sealed class BoomboxBaseBuilding : UsedBuilding<SBIBoombox>
{
    public bool isPlaying;

    protected override void Load(SBIBoombox record) => isPlaying = record.isPlaying;
    protected override void Save(SBIBoombox record) => record.isPlaying = isPlaying;
}

public sealed class GramaphoneBaseBuilding : UsedBuilding<SBIGramaphone>
{
    public bool isPlaying;

    protected override void Load(SBIGramaphone record) => isPlaying = record.isPlaying;
    protected override void Save(SBIGramaphone record) => record.isPlaying = isPlaying;
}
