namespace Quorin.Engine;

/// <summary>What became of a report: it arrived, it lies in a folder on this machine, or neither.</summary>
public enum ReportOutcome { Sent, Kept, Lost }
