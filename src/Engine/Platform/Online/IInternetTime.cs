namespace Quorin.Engine;

/// <summary>A clock that the player cannot put forward.</summary>
public interface IInternetTime
{
    void Ask(Action<TimeAnswer> done);
}

/// <summary>
/// The time in this machine's zone. With an error it is the machine's own; a service that answers nonsense gives the
/// earliest date there is.
/// </summary>
public sealed record TimeAnswer(DateTime Date, string Error = "");
