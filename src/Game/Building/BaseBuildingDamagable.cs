namespace Quorin;

/// <summary>The health of a piece.</summary>
public partial class BaseBuildingDamagable : Component
{
    public const float FullHealth = 100;

    public float health = FullHealth;

    public void RestoreHP() => health = FullHealth;
}
