namespace Quorin;

/// <summary>Whose eyes the player sees through.</summary>
public enum CameraViewType { None, FPS, TPS, Dialog }
