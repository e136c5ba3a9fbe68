namespace Quorin;

public sealed class DisabledCallBack : Component
{
    public Action? onDisabled;

    protected override void OnDisabled() => onDisabled?.Invoke();
}
