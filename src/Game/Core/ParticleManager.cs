namespace Quorin;

/// <summary>Shows effects.</summary>
public partial class ParticleManager : SimpleSingleton<ParticleManager>;
