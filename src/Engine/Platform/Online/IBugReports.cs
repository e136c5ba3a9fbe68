namespace Quorin.Engine;

public interface IBugReports
{
    void Send(IReadOnlyList<ReportFile> files, Action<ReportOutcome> done);
}
