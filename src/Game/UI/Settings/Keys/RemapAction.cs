namespace Quorin.InputSystem;

/// <summary>An action of the controls page.</summary>
/// <param name="uiCategory">The group it is listed under.</param>
sealed record RemapAction(int uiCategory, RemapActionInfo actionInfo);

sealed record RemapActionInfo(int mapCategoryId, InputAction action);
