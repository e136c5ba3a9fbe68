namespace Quorin;

public enum BuffType { None, Poison }
