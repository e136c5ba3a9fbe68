namespace Quorin;

public static class SavableHelper
{
    public static readonly string encryptTag = "?encrypt=true";

    public static void AddEncryptTagIfSupported(ref string fileName, bool hasEncrypt)
    {
        if (hasEncrypt) fileName += encryptTag;
    }
}
