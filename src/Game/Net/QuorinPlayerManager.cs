namespace Quorin;

/// <summary>The players who are here.</summary>
public partial class QuorinPlayerManager : Component;
