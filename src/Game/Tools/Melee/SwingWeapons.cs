using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

public class Katana() : SwingWeapon(DamageType.Katana, seconds: 0.7f, variants: 2);
public class Whip() : SwingWeapon(DamageType.Whip, seconds: 0.9f, reach: 3.5f);

public class Mace() : SwingWeapon(DamageType.Mace, seconds: 1.4f)
{
    protected override bool EndsEverySwing => true;
}

/// <summary>One for each fist.</summary>
public class Knukle() : SwingWeapon(DamageType.Knukle, seconds: 0.5f, reach: 1.5f, variants: 2)
{
    public SceneObject? leftHandKnukle;

    protected override bool EndsEverySwing => true;

    protected override void OnEnabled() => leftHandKnukle?.Active = true;
    protected override void OnDisabled() => leftHandKnukle.OrNull()?.Active = false;
}
