namespace Quorin.Engine;

/// <summary>A file to send; the type is its MIME type.</summary>
public sealed record ReportFile(string Name, string Type, byte[] Content);
