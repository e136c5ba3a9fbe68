namespace Quorin;

/// <summary>Ships and planes that pass.</summary>
public class TransportManager : SimpleSingleton<TransportManager>;
