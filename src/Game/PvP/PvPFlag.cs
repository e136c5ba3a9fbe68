namespace Quorin;

/// <summary>The flag that teams carry away from each other.</summary>
public class PvPFlag : Component;
