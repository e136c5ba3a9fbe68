namespace Quorin.UI;

/// <summary>Pictures of keys and buttons.</summary>
public partial class ControllerGlyphs : Singleton<ControllerGlyphs>;
