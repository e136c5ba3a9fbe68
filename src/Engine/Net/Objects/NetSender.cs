namespace Quorin.Engine;

/// <summary>Who may send something. The master owns the objects of the scene and of the room.</summary>
public enum NetSender
{
    /// <summary>The owner of the view that the call came through.</summary>
    Owner,

    /// <summary>The member who keeps the world.</summary>
    Master,

    OwnerOrMaster,

    /// <summary>On the master's machine the owner, on all others the master.</summary>
    ThroughMaster,

    /// <summary>Every member of the room.</summary>
    Anyone,
}
