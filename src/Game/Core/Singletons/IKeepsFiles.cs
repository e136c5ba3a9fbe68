namespace Quorin;

/// <summary>A service whose files can reach the disk in one moment with those of others.</summary>
public interface IKeepsFiles
{
    IEnumerable<(string Key, string Text)> Files { get; }
}
