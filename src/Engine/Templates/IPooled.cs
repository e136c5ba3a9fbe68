namespace Quorin.Engine;

/// <summary>Told when the pool hands its object out and takes it back. Fields keep their values in between.</summary>
public interface IPooled
{
    void OnTaken();
    void OnReturned();
}
