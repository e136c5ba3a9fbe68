namespace Quorin;

/// <summary>Puts a player on the deck as soon as the scene stands.</summary>
sealed class DeckVisitor : Component
{
    protected override void OnStarted()
    {
        var player = Scene.Create(PlayerTemplate.Player, Vector3.Zero, Quaternion.Identity).Get<Player>()!;
        player.fpsController.WarpToPosition(new(0, 2, -2));
        player.SetSexPlayerType(SexPlayerType.Male);
        player.cameraControll.SetSensitivity(new SettingsGame().Sensetivity);
    }
}
