namespace Quorin.Engine;

public interface IAnalytics
{
    /// <summary>Values are texts, numbers or further tables of values.</summary>
    void Report(string name, IReadOnlyDictionary<string, object> values);

    void SetProfile(string attribute, object value);

    /// <summary>Adds to a counter of the player's profile.</summary>
    void CountProfile(string attribute, int more);
}
