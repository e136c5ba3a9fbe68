namespace Quorin.Engine;

/// <summary>Something a routine can wait for by returning it.</summary>
public interface IAwaited
{
    bool Done { get; }
}
