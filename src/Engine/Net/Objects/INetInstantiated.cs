namespace Quorin.Engine;

/// <summary>A component that wants the data its object was created with. Ids and owner are already known in OnCreated.</summary>
public interface INetInstantiated
{
    void OnNetInstantiate(object?[] data);
}
