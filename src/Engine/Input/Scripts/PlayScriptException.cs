namespace Quorin.Engine;

/// <summary>A play script that cannot be read, or one of its lines that failed: an expectation, a click on a text, a developer's command.</summary>
public sealed class PlayScriptException(string message) : Exception(message);
