namespace Quorin.Weapons;

/// <summary>The string of a bow and the arrow on it. It follows the arms, so everybody sees whose bow is drawn.</summary>
public sealed class BowString : Component
{
    const float Rest = -0.165f, Pull = 0.32f, Haste = 9;

    static readonly Vector3 top = new(0, 0.54f, -0.16f), bottom = new(0, -0.54f, -0.16f);

    public Bow bow = null!;
    public LineRenderer line = null!;

    /// <summary>Its middle is half its length ahead of the string.</summary>
    public SceneObject arrow = null!, normal = null!, poison = null!;

    float drawn;

    protected override void OnEnabled() => drawn = 0;

    protected override void OnLateFrame()
    {
        const float halfArrow = 0.34f;
        var isDrawn = bow.PlayerOwner.armsAnimator.ThirdPersonAnimator.GetBool(PlayerAnimConstant.Attack);
        // Drawn slowly, and back at once.
        drawn = isDrawn ? float.Lerp(drawn, 1, Ease.ThisFrame(Haste)) : 0;
        var nock = new Vector3(0, 0.03f, Rest - Pull * drawn);
        line.Points.Clear();
        line.Points.AddRange([top, nock, bottom]);
        arrow.Active = isDrawn;
        arrow.LocalPosition = nock + Vector3.UnitZ * halfArrow;
        (normal.Active, poison.Active) = (!bow.IsPoisonedArrowShoot, bow.IsPoisonedArrowShoot);
    }
}
