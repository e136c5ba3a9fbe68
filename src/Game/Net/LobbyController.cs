namespace Quorin;

/// <summary>The connection to other players.</summary>
public partial class LobbyController : SimpleSingleton<LobbyController>;
