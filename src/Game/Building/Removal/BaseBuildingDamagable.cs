namespace Quorin;

/// <summary>The health of a piece that the shark can bite off.</summary>
public class BaseBuildingDamagable : Component
{
    public const float MAX_HEALTH = 100;

    [Wired] public BasePoolingBuilding baseBuilding = null!;
    public float health = MAX_HEALTH;

    /// <summary>Lost in a second of biting.</summary>
    public float speedDegenHp = 6.66f;

    bool _attacked;

    public void SetAttacked(bool value)
    {
        _attacked = value;
        if (!value) RestoreHP();
    }

    public void RestoreHP() => health = MAX_HEALTH;

    public void OnDeactivated() => SetAttacked(false);

    protected override void OnFrame()
    {
        if (!_attacked) return;

        health -= Time.Delta * speedDegenHp;
        if (health > 0) return;

        _attacked = false;
        AudioManager.Instance.PlayAtPosition("event:/Environment/env_building_destroy", Object.Position);
        baseBuilding.RemoveEverywhere(returnResources: false);
    }
}
