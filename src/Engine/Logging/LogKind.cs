namespace Quorin.Engine;

public enum LogKind { Error, Assert, Warning, Log, Exception }
