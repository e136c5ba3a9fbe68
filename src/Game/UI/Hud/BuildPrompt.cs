namespace Quorin.UI;

/// <summary>Shows the key for building only while it works: a press belongs to what is in view, and ashore nothing is built.</summary>
sealed class BuildPrompt : Component
{
    FadeGroup fade = null!;

    protected override void OnCreated() => fade = Object.Add<FadeGroup>();
    protected override void OnLateFrame() => fade.Alpha = GameManager.Instance is { CanOpenBuildingMenu: true, IsIsland: false } ? 1 : 0;
}
