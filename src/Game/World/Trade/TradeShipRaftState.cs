namespace Quorin.AI.Transport;

public enum TradeShipRaftState { None, MoveToDespawn, MoveToRaft, StopOnRaft, Despawn }
