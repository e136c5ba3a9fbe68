namespace Quorin;

/// <summary>Plays sound events.</summary>
public partial class AudioManager : SimpleSingleton<AudioManager>;
