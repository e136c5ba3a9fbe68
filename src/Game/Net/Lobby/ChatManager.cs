namespace Quorin;

/// <summary>What players say, and what happens to them.</summary>
public class ChatManager : SimpleSingleton<ChatManager>
{
    public void OnPlayerDied() { }
    public void OnPlayerDying() { }
    public void OnPlayerKilled(Player killer, Player victim) { }
    public void OnPlayerGotItem(ItemType item, int count) { }
    public void OnPlayerDestroyed(BuildItemId kind) { }
}
