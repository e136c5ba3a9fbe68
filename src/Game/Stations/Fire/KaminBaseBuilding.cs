namespace Quorin;

public sealed class KaminBaseBuilding : SavedBuilding<SBIKamin>
{
    Kamin? kamin;

    /// <summary>Where the smoke leaves: it moves up with each extension.</summary>
    public SceneObject? fireSteam;

    public Kamin Kamin => kamin ??= Object.InChildren<Kamin>(inactive: true)!;
    public Vector3 FireSteamPos => fireSteam?.Position ?? Object.Position;

    protected override void Load(SBIKamin record)
    {
        Kamin.timerFire = record.timerFire;
        Kamin.woodCapacity = record.woodCapacity;
        Kamin.lastFrameFired = record.lastFrameFired;
    }

    protected override void Save(SBIKamin record)
    {
        record.timerFire = Kamin.timerFire;
        record.woodCapacity = Kamin.woodCapacity;
        record.lastFrameFired = Kamin.lastFrameFired;
        record.fireSteamPos = FireSteamPos;
    }
}
