namespace Quorin.Engine;

/// <summary>The shop for real money.</summary>
public interface IStore
{
    event Action<string>? Bought;

    /// <summary>Product and reason.</summary>
    event Action<string, string>? Failed;

    /// <summary>Null when the store does not sell it.</summary>
    StorePrice? Price(string product);

    /// <summary>Ends in exactly one <see cref="Bought"/> or <see cref="Failed"/>.</summary>
    void Buy(string product);
}

/// <summary>A price as the store writes it, with the ISO code of its currency.</summary>
public sealed record StorePrice(string Text, string Currency);
