namespace Quorin;

/// <summary>What dialogues know about the game and may change in it.</summary>
public class DialogManagerUtils : Singleton<DialogManagerUtils>;
