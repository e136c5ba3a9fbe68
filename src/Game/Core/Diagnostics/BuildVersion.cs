namespace Quorin;

/// <summary>Shows the version of the game.</summary>
public sealed class BuildVersion : Component
{
    public Label text = null!;

    /// <summary>Shown instead of the true one when it is not empty.</summary>
    public string bundleVersion = "";

    protected override void OnStarted() => text.Text = $"Version {(bundleVersion.Length > 0 ? bundleVersion : Platform.Device.Version)}";
}
