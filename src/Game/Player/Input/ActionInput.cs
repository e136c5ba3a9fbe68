namespace Quorin.InputSystem;

/// <summary>One element that works an action, as the controls page names it.</summary>
public sealed class ActionInput(InputBinding binding)
{
    public string elementIdentifierName = binding.Element.Name;
    public int actionElementMapId = binding.Id;

    public override string ToString() => $"{elementIdentifierName}:{actionElementMapId}";
}
