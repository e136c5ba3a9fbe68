namespace Quorin.Engine;

/// <summary>Values that the operators of the game may change without a new build.</summary>
public interface IRemoteConfig
{
    /// <summary>Answers with <c>{"data":[{"name":…,"value":…}]}</c>.</summary>
    void Fetch(Action<HttpAnswer> done);
}
