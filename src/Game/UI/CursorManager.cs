namespace Quorin.UI;

/// <summary>Shows and locks the mouse pointer.</summary>
public partial class CursorManager : SimpleSingleton<CursorManager>;
