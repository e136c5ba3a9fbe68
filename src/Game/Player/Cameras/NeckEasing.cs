namespace Quorin;

/// <summary>Lets the head follow softly where the body is lifted at once: on steps, and out of the water.</summary>
public sealed class NeckEasing : Component
{
    const float LeastJolt = 0.08f, HighestJolt = 2.5f;
    const float Rate = 7;

    float bodyHeight;
    float left;

    SceneObject Body => Object.Parent!;

    protected override void OnEnabled() => (bodyHeight, left) = (Body.Position.Y, 0);

    protected override void OnLateFrame()
    {
        var risen = Body.Position.Y - bodyHeight;
        bodyHeight = Body.Position.Y;

        if (risen > HighestJolt) left = 0;
        else if (risen > LeastJolt) left -= risen;
        left *= MathF.Exp(-Rate * Time.Delta);
        Object.LocalPosition = Object.LocalPosition with { Y = left };
    }
}
