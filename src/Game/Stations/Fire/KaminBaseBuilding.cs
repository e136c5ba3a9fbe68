namespace Quorin;

public sealed class KaminBaseBuilding : UsedBuilding<SBIKamin>
{
    [Wired] public Kamin Kamin = null!;

    /// <summary>Where the smoke leaves: it moves up with each extension.</summary>
    public SceneObject? fireSteam;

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
