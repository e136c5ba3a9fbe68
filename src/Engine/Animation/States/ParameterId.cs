namespace Quorin.Engine;

/// <summary>Addresses an animator's parameter; a name and its <see cref="NameHash"/> both convert to it.</summary>
public readonly record struct ParameterId(int Hash)
{
    public static implicit operator ParameterId(string name) => new(NameHash.Of(name));
    public static implicit operator ParameterId(int hash) => new(hash);
}
