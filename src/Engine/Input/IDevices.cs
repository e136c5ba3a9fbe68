namespace Quorin.Engine;

/// <summary>Where the frame's input comes from: the window, or a script that plays the game.</summary>
public interface IDevices
{
    void Read(DeviceState state);

    /// <summary>A locked cursor is hidden and only reports motion.</summary>
    void LockCursor(bool locked);
}
