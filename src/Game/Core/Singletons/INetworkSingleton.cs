namespace Quorin;

/// <summary>A service shared over the network, which must not come along with every player.</summary>
public interface INetworkSingleton
{
    void DestroyOtherObjects();
}
