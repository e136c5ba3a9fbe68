namespace Quorin;

/// <summary>Floats over the head of another player, for everybody but himself.</summary>
public abstract class HeadPlate : Component
{
    protected Player PlayerOwner { get; private set; } = null!;
    protected WorldText Text { get; private set; } = null!;

    protected abstract string Words { get; }

    protected override void OnCreated() => (PlayerOwner, Text) = (Object.InParents<Player>()!, Get<WorldText>()!);

    protected override void OnFrame()
    {
        var isSeen = !PlayerOwner.IsOwn && PlayerOwner.CurrentCustomizationPlayer.OrNull() is { Object.ActiveInScene: true };
        Text.Text = isSeen ? Words : "";
    }
}
