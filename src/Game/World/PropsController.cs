namespace Quorin;

/// <summary>What floats around the raft.</summary>
public partial class PropsController : SimpleSingleton<PropsController>;
