namespace Quorin.InputSystem;

/// <summary>The binding that a new one is to replace.</summary>
/// <param name="controllerMap">Null for an empty slot.</param>
/// <param name="actionElementMapId">−1 for an empty slot.</param>
sealed record TargetMapping(ControllerMap? controllerMap, int actionElementMapId);
