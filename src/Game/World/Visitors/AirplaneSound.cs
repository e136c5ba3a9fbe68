namespace Quorin.AI.Transport;

/// <summary>The engine, heard as if the plane were much nearer than it is.</summary>
public sealed class AirplaneSound : Component
{
    const float Nearer = 60;

    Sound? engineLoopEvent;

    public void OnStartMovement()
    {
        OnEndMove();
        engineLoopEvent = AudioManager.Instance?.Play(Object,
            ChristmasManager.Instance is { IsActiveEvent: true } ? "event:/Environment/env_santa_flying_by_loop" : "event:/Environment/env_plane_engine_loop");
    }

    public void UpdateSoundPosition()
    {
        if (Player.Instance is not { } player) return;

        var way = player.fpsController.Object.Position - Object.Position;
        var away = way.Length();
        if (away > 0) engineLoopEvent?.Place(Object.Position + way / away * MathF.Min(away, Nearer));
    }

    public void OnEndMove()
    {
        engineLoopEvent?.Stop(fadeOut: true);
        engineLoopEvent = null;
    }

    protected override void OnDisabled()
    {
        if (AudioManager.HasInstance) engineLoopEvent?.Stop(fadeOut: false);
        engineLoopEvent = null;
    }
}
