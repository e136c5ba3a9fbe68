namespace Quorin.Engine;

/// <summary>What a server said. <see cref="Error"/> is empty after success.</summary>
public sealed record HttpAnswer(int Status, string Text, string Error)
{
    public static readonly HttpAnswer NoAddress = new(0, "", "No address configured");

    public bool IsSuccess => Error.Length == 0;
}
