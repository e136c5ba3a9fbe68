namespace Quorin;

/// <summary>The two bodies.</summary>
public enum SexPlayerType { None, Male, Female }
