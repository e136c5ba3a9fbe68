namespace Quorin;

/// <summary>What the player should do now.</summary>
/// <param name="Needs">What it takes; the screen counts along.</param>
/// <param name="Action">The key to press for it.</param>
/// <param name="ActionKey">What the key does.</param>
/// <param name="Tool">What must be crafted anew if it was lost.</param>
public sealed record TutorialTask(string Key, (ItemType Item, int Count)[] Needs, Func<int?>? Action = null, string ActionKey = "Hud/Use", ItemType Tool = ItemType.None);
