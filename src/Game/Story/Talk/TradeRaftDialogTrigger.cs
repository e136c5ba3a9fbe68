namespace Quorin;

/// <summary>Turns the view to whom the player talks with.</summary>
public sealed class TradeRaftDialogTrigger : Component, IDialogueParticipant
{
    /// <summary>Above the player's own eyes.</summary>
    const int Talking = 20, Resting = 0;

    public VirtualCamera dialogCamera = null!;

    public void OnConversationStart(SceneObject actor)
    {
        if (DialogManagerUtils.Instance.GetCurrentNPC() is not { } npc) return;

        dialogCamera.Object.SetParent(npc.pointConversationAttach, keepWorldPose: false);
        dialogCamera.Priority = Talking;
    }

    public void OnConversationEnd(SceneObject actor) => dialogCamera.Priority = Resting;

    protected override void OnDisabled() => dialogCamera.Priority = Resting;
}
