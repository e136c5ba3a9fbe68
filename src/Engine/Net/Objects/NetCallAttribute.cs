namespace Quorin.Engine;

/// <summary>
/// Marks a method that other members may run through <see cref="NetView"/>, and says who: a call from anybody else is dropped
/// before it reaches the method, which therefore needs no test of its own. A last parameter of type <see cref="NetInfo"/> tells who called.
/// <code>
/// [NetCall(From = NetSender.Owner)]          what a player does, told to the others through his own body
/// [NetCall(From = NetSender.Master)]         what the host decides
/// [NetCall(From = NetSender.OwnerOrMaster)]  what both may do to the object
/// [NetCall(From = NetSender.ThroughMaster)]  the owner asks the master, who tells all others with the same call
/// [NetCall(From = NetSender.Anyone)]         blows, grabs and questions of others: check the values all the more
/// </code>
/// Raised events say it where they are heard: <see cref="Net.Hear"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class NetCallAttribute : Attribute
{
    public required NetSender From { get; init; }
}
