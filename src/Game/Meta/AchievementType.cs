namespace Quorin;

public enum AchievementType { MULTIPLAYER_PLAY_WITH_FRIENDS = 33 }
