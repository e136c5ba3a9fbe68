namespace Quorin;

/// <summary>What can be read about a room from outside. The names are the keys.</summary>
public enum RoomPropertiesForLobby { IsCreative, Platform, PushUserId, AppVersion, PvPMode }
