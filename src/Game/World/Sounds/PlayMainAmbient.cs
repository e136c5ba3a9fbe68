namespace Quorin;

/// <summary>Air and far waves, always there.</summary>
public sealed class PlayMainAmbient : LastingSound
{
    protected override Sound Begin() => AudioManager.Instance.Play(Object, "event:/Ambience/emb_ambient");
}
