namespace Quorin;

public static class SavableHelper
{
    public static readonly string encryptTag = "?encrypt=true";

    public static void AddEncryptTagIfSupported(ref string fileName, bool hasEncrypt)
    {
        if (hasEncrypt) fileName += encryptTag;
    }

    /// <summary>The name under which the store keeps a file.</summary>
    public static string KeyOf(string fileName, bool hasEncrypt)
    {
        AddEncryptTagIfSupported(ref fileName, hasEncrypt);
        return fileName;
    }
}
