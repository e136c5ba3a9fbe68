namespace Quorin;

/// <summary>Where an ad may come.</summary>
public enum AdsRemoteType { None, FreeItemCraft, LoadSave, StartNewGame, AfterIntoCutscene, FishCatch, DestroyInventoryItem, UseBed }
