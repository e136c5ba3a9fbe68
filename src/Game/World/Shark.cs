namespace Quorin;

/// <summary>The shark.</summary>
public partial class Shark : Component;
