namespace Quorin.Engine;

public enum NetState { Disconnected, Connecting, Connected, InLobby, InRoom }
