namespace Quorin.Saves;

/// <summary>The gateway to the stored files.</summary>
public partial class z_SaveStore : Singleton<z_SaveStore>;
