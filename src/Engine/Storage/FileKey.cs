namespace Quorin.Engine;

/// <summary>Names a stored value: "path?tag=name&amp;encrypt=true", the path relative to the data folder.</summary>
readonly record struct FileKey(string Path, string? Tag, bool Encrypt)
{
    public static FileKey Parse(string text)
    {
        var (path, tag, encrypt) = (text, (string?)null, false);
        if (text.IndexOf('?') is var end and >= 0)
        {
            path = text[..end];
            foreach (var option in text[(end + 1)..].Split('&', StringSplitOptions.RemoveEmptyEntries))
            {
                if (option.StartsWith("tag=")) tag = option["tag=".Length..];
                else if (option == "encrypt=true") encrypt = true;
                else if (option != "encrypt=false") throw new ArgumentException($"Unknown option \"{option}\" in the file key \"{text}\"");
            }
        }
        return new(path, tag, encrypt);
    }
}
