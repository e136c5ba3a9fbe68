namespace Quorin;

// Out of the way of what runs him over.
public sealed partial class FirstPersonController
{
    /// <summary>From the middle of its track, so that it gets past.</summary>
    const float Berth = 0.7f;

    /// <summary>So many times a second he would cover what is left of the way.</summary>
    const float Haste = 12;

    Vector3 stumble;

    /// <summary>A step to the nearer side of its track, or to the other one where the ground ends there.</summary>
    public void KnockAside(SceneObject runner)
    {
        var offset = Vector3.Dot(Object.Position - runner.Position, runner.Right);
        if (MathF.Abs(offset) >= Berth) return;

        var nearer = offset < 0 ? -Berth : Berth;
        stumble = ((Vector3[])[runner.Right * (nearer - offset), runner.Right * (-nearer - offset)]).FirstOrDefault(IsOnGround);
    }

    bool IsOnGround(Vector3 step) => WalkableGround.Nearest(PlayerOwner.PlayerDamagable.Place + step, 0.5f) is not null;

    void Stumble()
    {
        if (stumble.Length() < 0.01f) return;

        var step = stumble * MathF.Min(1, Haste * Time.Delta);
        stumble -= step;
        m_CharacterController.Move(step);
    }
}
