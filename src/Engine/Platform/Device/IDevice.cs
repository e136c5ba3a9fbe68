namespace Quorin.Engine;

public interface IDevice
{
    /// <summary>Made at random for this installation; it says nothing about the machine or its owner.</summary>
    string Id { get; }
    string System { get; }
    string Processor { get; }

    /// <summary>Name, vendor and version of the graphics driver; empty without a window.</summary>
    (string Name, string Vendor, string Version) Graphics { get; }
    int ProcessorCount { get; }
    int MemoryMegabytes { get; }

    /// <summary>English name of the player's language: "Ukrainian".</summary>
    string Language { get; }

    /// <summary>Version of the game.</summary>
    string Version { get; }

    /// <summary>Dots per inch; 96 when unknown.</summary>
    float ScreenDpi { get; }

    bool IsOnline { get; }
}
