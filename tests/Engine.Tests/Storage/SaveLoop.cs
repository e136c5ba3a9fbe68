namespace Quorin.Tests;

/// <summary>Saves one thing after the other, as fast as it can, until somebody ends the process.</summary>
static class SaveLoop
{
    public const string World = "Saves/0/SaveData.json", Money = "Saves/money.save", Preference = "Saves/prefs.save?encrypt=true&tag=count";

    public static FileStore Open(string folder) => new(folder, () => ["swordfish1234567"]);

    public static int Run(string folder)
    {
        var files = Open(folder);
        var start = files.Exists(Preference) ? files.Load<int>(Preference) : 0;
        for (var count = start; ; count++)
        {
            files.SaveTogether([(World, Text(count)), (Money + "?encrypt=true", Text(count))]);
            files.Save(Preference, count);
            if (count == start) Console.WriteLine("writing");
        }
    }

    public static string Text(int count) => Json.Write(Enumerable.Repeat(count, 20_000));
}
