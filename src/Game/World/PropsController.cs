namespace Quorin;

/// <summary>What floats around the raft.</summary>
public partial class PropsController : SimpleSingleton<PropsController>
{
    /// <summary>Scatters anew what floats around the player.</summary>
    public void Init() { }

    /// <summary>Takes the world's rule for what floats; a new game scatters it anew.</summary>
    public void LoadGameConfig(GameConfig config, bool newGame) { }
}
