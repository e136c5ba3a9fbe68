namespace Quorin;

public enum EnemyType { None, Shark }
