namespace Quorin;

/// <summary>Players see their own hands in first person and their whole body otherwise; the others always see the body.</summary>
public sealed class PlayerViewComponent : Component
{
    public Player player = null!;

    CameraViewType _cameraViewType = CameraViewType.FPS;

    public void UpdateView()
    {
        var ownEyes = player.IsLocal && _cameraViewType != CameraViewType.TPS;
        // A body hidden from its own eyes still throws its shadow.
        player.CurrentCustomizationPlayer.OrNull()?.Object.SetLayerRecursively(ownEyes ? Layers.OwnBody : Layers.Default);
        if (player.IsLocal) player.cameraControll.mainCamera.Layers = ~LayerMask.Of(ownEyes ? Layers.OwnBody : Layers.FirstPerson);
    }

    protected override void OnEnabled()
    {
        PlayerCameraControl.PlayerCameraChanged += OnPlayerCameraChanged;
        Player.CustomizationLoaded += UpdateView;
    }

    protected override void OnDisabled()
    {
        PlayerCameraControl.PlayerCameraChanged -= OnPlayerCameraChanged;
        Player.CustomizationLoaded -= UpdateView;
    }

    void OnPlayerCameraChanged(CameraViewType view)
    {
        if (!player.IsLocal) return;

        _cameraViewType = view;
        UpdateView();
    }
}
