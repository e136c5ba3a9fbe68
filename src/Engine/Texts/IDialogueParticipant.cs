namespace Quorin.Engine;

/// <summary>A component that learns when its object begins and ends a conversation.</summary>
public interface IDialogueParticipant
{
    void OnConversationStart(SceneObject actor);
    void OnConversationEnd(SceneObject actor);
}
