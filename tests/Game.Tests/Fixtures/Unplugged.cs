using System.Reflection;

namespace Quorin.Tests;

/// <summary>A machine without a network.</summary>
public class Unplugged : DispatchProxy
{
    static readonly IDevice machine = new Device();

    public static IDevice Machine => Create<IDevice, Unplugged>();

    protected override object? Invoke(MethodInfo? asked, object?[]? arguments) =>
        asked!.Name == $"get_{nameof(IDevice.IsOnline)}" ? false : asked.Invoke(machine, arguments);
}
