namespace Quorin;

/// <summary>Falls by one step of its pattern and begins again.</summary>
public sealed class Torrent : Component
{
    const float Speed = 6.5f;

    public float step = 1;

    protected override void OnFrame() => Object.LocalPosition = new(0, -(Time.Now * Speed % step), 0);
}
