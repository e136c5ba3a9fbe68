namespace Quorin;

/// <summary>Shows things for good once a player comes near.</summary>
public sealed class ActivateObjectTrigger : Component
{
    public SceneObject[] objectToActivate = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;

        foreach (var shown in objectToActivate) shown.Active = true;
    }
}
