namespace Quorin;

/// <summary>Whoever talks does nothing else.</summary>
public sealed class PlayerDialogConversationObserver : Component, IDialogueParticipant
{
    GameState prevGameState;

    public void OnConversationStart(SceneObject actor)
    {
        prevGameState = GameManager.Instance.GameState;
        GameManager.Instance.GameState = GameState.Talk;
    }

    public void OnConversationEnd(SceneObject actor)
    {
        // Pause or death may have ended it.
        if (GameManager.Instance is { GameState: GameState.Talk } game) game.GameState = prevGameState;
    }
}
