namespace Quorin.Engine;

/// <summary>A play script that cannot be read, or an expectation that did not come true.</summary>
public sealed class PlayScriptException(string message) : Exception(message);
