namespace Quorin.Engine;

/// <summary>Messages from player to player outside rooms.</summary>
public interface IPush
{
    string UserId { get; }
    void Send(PushMessage message);

    /// <summary>Arrived while the game runs. The sender's id stands under "senderId".</summary>
    event Action<IReadOnlyDictionary<string, string>>? Received;

    /// <summary>Opened by the player outside the game: the button's id, or an empty text, and the data.</summary>
    event Action<string, IReadOnlyDictionary<string, string>>? Opened;
}
