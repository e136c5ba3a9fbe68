namespace Quorin.Engine;

/// <summary>What a routine returns to be continued later. One object may be returned many times.</summary>
public sealed class Wait
{
    internal enum Kind { Seconds, RealSeconds, Until, While, EndOfFrame, PhysicsStep }

    public static readonly Wait EndOfFrame = new(Kind.EndOfFrame);
    public static readonly Wait PhysicsStep = new(Kind.PhysicsStep);

    readonly float seconds;
    readonly Func<bool>? test;

    Wait(Kind kind, float seconds = 0, Func<bool>? test = null) => (For, this.seconds, this.test) = (kind, seconds, test);

    internal Kind For { get; }

    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);
    public static Wait Until(Func<bool> test) => new(Kind.Until, test: test);
    public static Wait While(Func<bool> test) => new(Kind.While, test: test);

    internal double Deadline() => For switch
    {
        Kind.Seconds => Time.ExactNow + seconds,
        Kind.RealSeconds => Time.ExactRealNow + seconds,
        _ => 0,
    };

    internal bool IsOver(double deadline) => For switch
    {
        Kind.Seconds => Time.ExactNow >= deadline,
        Kind.RealSeconds => Time.ExactRealNow >= deadline,
        Kind.Until => test!(),
        Kind.While => !test!(),
        _ => false,
    };
}
