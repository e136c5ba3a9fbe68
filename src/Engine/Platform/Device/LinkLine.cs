using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Quorin.Engine;

/// <summary>
/// A link that is opened while the game runs starts the program a second time. That one hands the link to the first and ends.
/// So does whoever starts the game twice, with an empty link.
/// Only the same user and the same data folder share a line.
/// </summary>
public sealed class LinkLine(string dataFolder)
{
    const int LongestLink = 512, PatienceMilliseconds = 500;

    readonly string name = $"quorin-{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(dataFolder))))[..16]}";

    /// <summary>False when no other game listens.</summary>
    public bool HandOver(string link)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", name, PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(PatienceMilliseconds);
            pipe.Write(Encoding.UTF8.GetBytes(link));
            return true;
        }
        catch (Exception problem) when (problem is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Every link is told on the game's thread.</summary>
    public void Listen(Action<string> opened) => Background.Run(Receive, link =>
    {
        if (link is null) return;

        Listen(opened);
        opened(link);
    }, otherwise: null);

    async Task<string?> Receive()
    {
        await using var pipe = new NamedPipeServerStream(name, PipeDirection.In, maxNumberOfServerInstances: 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
        await pipe.WaitForConnectionAsync().ConfigureAwait(false);
        var buffer = new byte[LongestLink];
        var length = await pipe.ReadAtLeastAsync(buffer, buffer.Length, throwOnEndOfStream: false).ConfigureAwait(false);
        return Encoding.UTF8.GetString(buffer, 0, length);
    }
}
