namespace Quorin;

public sealed class EnabledCallback : Component
{
    public Action? onEnabled;

    protected override void OnEnabled() => onEnabled?.Invoke();
}
