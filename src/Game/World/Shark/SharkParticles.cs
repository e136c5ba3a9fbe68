namespace Quorin;

public enum SharkParticlesMode { All, WaterSplash, WoodScraps }

/// <summary>Water and wood that fly while the shark bites.</summary>
public sealed class SharkParticles : Component
{
    public bool canShow = true;
    public SceneObject waterSplash = null!, woodScraps = null!;

    NetView? networkView;

    static bool AllowsEffects => (SettingsGameManager.Instance?.settingsGame?.particles ?? ParticlesType.All) == ParticlesType.All;

    [NetCall(From = NetSender.Owner)]
    public void Show(SharkParticlesMode mode)
    {
        if (!canShow) return;
        if (networkView is { IsMine: true }) networkView.Call(nameof(Show), NetTarget.Others, mode);
        if (!AllowsEffects) return;

        if (mode != SharkParticlesMode.WoodScraps) waterSplash.Active = true;
        if (mode != SharkParticlesMode.WaterSplash) woodScraps.Active = true;
    }

    [NetCall(From = NetSender.Owner)]
    public void Hide()
    {
        if (!canShow) return;

        waterSplash.Active = woodScraps.Active = false;
        if (networkView is { IsMine: true, ViewId: > 0 }) networkView.Call(nameof(Hide), NetTarget.Others);
    }

    protected override void OnCreated() => networkView = Get<NetView>();
}
