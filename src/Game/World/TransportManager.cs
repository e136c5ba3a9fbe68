namespace Quorin;

/// <summary>Ships and planes that pass.</summary>
public partial class TransportManager : SimpleSingleton<TransportManager>;
