namespace Quorin.UI;

/// <summary>Shows the key for building only while it works: a press belongs to what is in view.</summary>
sealed class BuildPrompt : Component
{
    FadeGroup fade = null!;

    protected override void OnCreated() => fade = Object.Add<FadeGroup>();
    protected override void OnLateFrame() => fade.Alpha = GameManager.Instance.CanOpenBuildingMenu ? 1 : 0;
}
