using System.Security.Cryptography;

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
        if (!File.Exists(file)) AtomicFile.Write(file, System.Text.Encoding.ASCII.GetBytes(RandomNumberGenerator.GetString(Characters, Length)));
        return File.ReadAllText(file);
    }
}
