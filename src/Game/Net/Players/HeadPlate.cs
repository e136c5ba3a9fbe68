namespace Quorin;

/// <summary>Floats over the head of another player, for everybody but himself.</summary>
public abstract class HeadPlate : Component
{
    /// <summary>From nearer than this, in metres, it grows no larger to the eye.</summary>
    const float Near = 3;

    float height;

    protected Player PlayerOwner { get; private set; } = null!;
    protected WorldText Text { get; private set; } = null!;

    protected abstract string Words { get; }

    protected override void OnCreated()
    {
        (PlayerOwner, Text) = (Object.InParents<Player>()!, Get<WorldText>()!);
        height = Text.Height;
    }

    protected override void OnFrame()
    {
        var isSeen = !PlayerOwner.IsOwn && PlayerOwner.CurrentCustomizationPlayer.OrNull() is { Object.ActiveInScene: true };
        Text.Text = isSeen ? Words : "";
        if (Camera.Main is { } eye) Text.Height = height * Math.Clamp(Vector3.Distance(eye.Object.Position, Object.Position) / Near, 0.1f, 1);
    }
}
