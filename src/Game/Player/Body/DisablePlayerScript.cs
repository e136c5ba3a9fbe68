namespace Quorin;

/// <summary>Gives view and scene back to the menus when the local player is switched off.</summary>
public sealed class DisablePlayerScript : Component
{
    bool isQuitting, isMine;

    protected override void OnCreated() => isMine = Get<NetView>() is not { IsMine: false };
    protected override void OnQuit() => isQuitting = true;

    protected override void OnDisabled()
    {
        if (!isMine || isQuitting) return;

        if (Player.Instance?.cameraControll is { } cameras)
        {
            cameras.DisableLookCork();
            cameras.SetActive(false);
        }
        GameManager.Instance?.MainMenuLookAtPoint.OrNull()?.SetEnabled(true);
        BaseUIManager.Instance?.canBuilding.OrNull()?.Active = false;
    }
}
