namespace Quorin;

// Flashes far away, and now and then a bolt that hits the raft or the shark.
public partial class WeatherManager
{
    const string ThunderSoundPath = "event:/Ambience/emb_thunder", LightningSoundPath = "event:/Environment/env_lightning";

    /// <summary>Holds the flashes around the player.</summary>
    public SceneObject? thunderFlashSpawnContainer;

    // Seconds between flashes, bolts at the raft and bolts at the shark, with what is left of each wait.
    public float timeSpawnThunderMin = 6, timeSpawnThunderMax = 15, timeSpawnThunder;
    public float timeSpawnLightningMin = 50, timeSpawnLightningMax = 70, timeSpawnLightningRaft;
    public float timeSpawnLightningSharkMin = 5, timeSpawnLightningSharkMax = 7, timeSpawnLightningShark;

    public float pValueHitLightning = 0.1f;

    /// <summary>The shark has had its bolt in this storm.</summary>
    public bool lightningAttackShark;

    public void ThunderSound() => AudioManager.Instance?.Play(ThunderSoundPath);

    /// <summary>A bolt hits a rod, or else sets a tile or a roof on fire.</summary>
    public void ThunderRaftHit()
    {
        if (!Net.HasAuthority || SaveLoadManager.Instance.GetBuildingLightningHit() is not { } building) return;

        Strike(building.Object.Position);
        if (building is ThunderTargetBaseBuilding rod)
        {
            rod.OnThunderHit();
            TellOthers(nameof(RPC_OnThunderHit), rod.id);
        }
        else if (building is FloorBaseBuilding or CeilBaseBuilding) ParticleManager.Instance.SpawnFire(building);
    }

    void ThunderUpdate(float deltaTime)
    {
        if (IsDue(ref timeSpawnThunder, timeSpawnThunderMin, timeSpawnThunderMax, deltaTime)) Flash();
        if (!Net.HasAuthority) return;

        if (IsDue(ref timeSpawnLightningRaft, timeSpawnLightningMin, timeSpawnLightningMax, deltaTime) && Chance.Unit() < pValueHitLightning)
            ThunderRaftHit();
        if (IsDue(ref timeSpawnLightningShark, timeSpawnLightningSharkMin, timeSpawnLightningSharkMax, deltaTime)) TryHitShark();
    }

    static bool IsDue(ref float left, float min, float max, float deltaTime)
    {
        if (left <= 0)
        {
            left = Chance.Range(min, max);
            return false;
        }
        left = MathF.Max(left - deltaTime, 0);
        return left == 0;
    }

    void Flash()
    {
        if (AudioManager.Instance is { } audio && !audio.GetEvent(ThunderSoundPath).IsPlaying) ThunderSound();
        if (Pool.Take(ThunderFlash.TemplateName, Vector3.Zero, Quaternion.Identity, thunderFlashSpawnContainer) is { } flash)
            flash.LocalAngles = new(0, Chance.Below(360), 0);
    }

    void TryHitShark()
    {
        if (EnemyManager.Instance?.GetSharkForHitLightning() is not { } shark) return;
        if (Chance.Unit() >= (lightningAttackShark ? 0.01f : 0.3f)) return;

        lightningAttackShark = true;
        Strike(shark.Object.Position);
        shark.SharkDamagable.TakeDamage(AbstractDamagable.DamageType.Lightning, null, Vector3.Zero, Vector3.Zero);
    }

    static void Strike(Vector3 place)
    {
        AudioManager.Instance?.PlayAtPosition(LightningSoundPath, place);
        ParticleManager.Instance?.SpawnLightning(place);
    }

    static void SilenceThunder() => AudioManager.Instance?.Stop(ThunderSoundPath, AudioManager.FadeOut);
}
