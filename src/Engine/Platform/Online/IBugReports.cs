namespace Quorin.Engine;

public interface IBugReports
{
    /// <summary>Answers whether the report reached anybody.</summary>
    void Send(IReadOnlyList<ReportFile> files, Action<bool> done);
}
