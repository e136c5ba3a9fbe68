namespace Quorin.InputSystem;

/// <summary>The two elements that can work an action.</summary>
public sealed class ElementMapForAction
{
    public ActionInput? PrimaryAction, SecondaryAction;

    public bool HasPrimaryAction() => PrimaryAction is not null;
    public bool HasSecondaryAction() => SecondaryAction is not null;

    public override string ToString() =>
        $"primary: {PrimaryAction?.elementIdentifierName} {PrimaryAction?.actionElementMapId} \r\n" +
        $"secondary {SecondaryAction?.elementIdentifierName} {SecondaryAction?.actionElementMapId}";
}
