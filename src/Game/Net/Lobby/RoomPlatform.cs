namespace Quorin;

public enum RoomPlatform { PC, ANDROID, IOS }
