using System.Security.Cryptography;
using System.Text;

namespace Quorin.Engine;

/// <summary>
/// The passwords of encrypted files: the one in the settings, or else one made for this installation.
/// Saves that were brought from another machine bring theirs along.
/// </summary>
static class StorePassword
{
    const string FileName = "store.password";
    const int Length = 15;
    const string Characters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    /// <summary>The first is for writing.</summary>
    public static string[] Find(Settings settings, string folder)
    {
        // Apart from the settings file, which people edit by hand and may spoil, and twice: without it every save is lost.
        string[] copies = [Path.Combine(folder, FileName), Path.Combine(folder, "Saves", FileName)];
        string[] known = [.. copies.SelectMany(static copy => Read(copy).Split('\n')).Where(IsWhole).Distinct()];
        if (settings.StorePassword.Length > 0) return [settings.StorePassword, .. known];

        if (known.Length == 0) known = [RandomNumberGenerator.GetString(Characters, Length)];
        var text = string.Join('\n', known);
        foreach (var copy in copies)
            if (Read(copy) != text) Write(copy, text);
        return known;
    }

    static string Read(string file) => File.Exists(file) ? AtomicFile.ReadText(file) : "";

    static bool IsWhole(string password) => password.Length == Length && password.All(Characters.Contains);

    static void Write(string file, string text)
    {
        AtomicFile.Write(file, Encoding.ASCII.GetBytes(text));
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }
}
