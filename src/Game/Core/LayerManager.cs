namespace Quorin;

/// <summary>Names the masks that casts and overlaps use.</summary>
public partial class LayerManager : SimpleSingleton<LayerManager>;
