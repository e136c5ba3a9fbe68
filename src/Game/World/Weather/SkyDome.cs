namespace Quorin;

/// <summary>Carries what hangs in the sky along with the player.</summary>
public sealed class SkyDome : Component
{
    public float _yOffset = -2.5f;

    protected override void OnFrame()
    {
        if (!Player.HasInstance) return;

        Object.Position = Player.Instance.fpsController.Object.Position with { Y = _yOffset };
    }
}
