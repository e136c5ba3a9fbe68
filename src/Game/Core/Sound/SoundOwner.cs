namespace Quorin;

/// <summary>Tells when an object with sounds of its own is gone.</summary>
public sealed class SoundOwner : Component
{
    internal Action<SceneObject>? Gone;

    protected override void OnDestroyed() => Gone?.Invoke(Object);
}
