namespace Quorin;

/// <summary>A sound that lasts as long as its component. The sound service silences what sounds when the program ends.</summary>
public abstract class LastingSound : Component
{
    bool isQuitting;

    protected Sound? Playing { get; set; }

    protected abstract Sound? Begin();

    protected override void OnStarted() => Playing = Begin();
    protected override void OnQuit() => isQuitting = true;

    protected override void OnDestroyed()
    {
        if (!isQuitting) Playing?.Stop(fadeOut: true);
    }
}
