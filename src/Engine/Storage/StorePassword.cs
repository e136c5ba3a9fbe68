using System.Security.Cryptography;
using System.Text;

namespace Quorin.Engine;

/// <summary>The password of encrypted files: the one in the settings, or else one made for this installation.</summary>
static class StorePassword
{
    const int Length = 15;
    const string Characters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public static string Find(Settings settings, string folder)
    {
        if (settings.StorePassword.Length > 0) return settings.StorePassword;

        // Apart from the settings file, which people edit by hand and may spoil: without it every save is lost.
        var file = Path.Combine(folder, "store.password");
        if (!File.Exists(file)) Make(file);
        return File.ReadAllText(file);
    }

    static void Make(string file)
    {
        AtomicFile.Write(file, Encoding.ASCII.GetBytes(RandomNumberGenerator.GetString(Characters, Length)));
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }
}
