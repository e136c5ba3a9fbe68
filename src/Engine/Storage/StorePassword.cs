using System.Security.Cryptography;
using System.Text;

namespace Quorin.Engine;

/// <summary>The password of encrypted files: the one in the settings, or else one made for this installation.</summary>
static class StorePassword
{
    const string FileName = "store.password";
    const int Length = 15;
    const string Characters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public static string Find(Settings settings, string folder)
    {
        if (settings.StorePassword.Length > 0) return settings.StorePassword;

        // Apart from the settings file, which people edit by hand and may spoil, and twice: without it every save is lost.
        string[] copies = [Path.Combine(folder, FileName), Path.Combine(folder, "Saves", FileName)];
        var password = copies.Select(Read).FirstOrDefault(IsWhole) ?? RandomNumberGenerator.GetString(Characters, Length);
        foreach (var copy in copies)
            if (Read(copy) != password) Write(copy, password);
        return password;
    }

    static string Read(string file) => File.Exists(file) ? File.ReadAllText(file) : "";

    static bool IsWhole(string password) => password.Length == Length && password.All(Characters.Contains);

    static void Write(string file, string password)
    {
        AtomicFile.Write(file, Encoding.ASCII.GetBytes(password));
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }
}
