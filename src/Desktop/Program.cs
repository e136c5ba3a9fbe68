using Quorin.Engine;

namespace Quorin.Desktop;

static class Program
{
    public const int Failed = 1, BadOptions = 2, NoWindow = 3, Crashed = 4;

    static int Main(string[] words)
    {
        try
        {
            var options = LaunchOptions.Parse(words);
            if (options.WantsHelp)
            {
                Console.WriteLine(LaunchOptions.Help);
                return 0;
            }
            OpenData(options.Data);
            if (options.Link is { } link && new LinkLine().HandOver(link)) return 0;
            using var session = new Session(options);
            return session.Run();
        }
        catch (UserException problem)
        {
            Console.Error.WriteLine(problem.Message);
            return BadOptions;
        }
        catch (PlayScriptException problem)
        {
            Console.Error.WriteLine($"Script failed: {problem.Message}");
            return Failed;
        }
        catch (Exception crash)
        {
            CrashReport.Tell("The game had to stop because of an error.", crash.ToString());
            return Crashed;
        }
    }

    static void OpenData(string? folder)
    {
        try
        {
            if (folder is not null) Storage.Open(folder);
            CrashReport.Folder = Storage.Folder;
            LogFile.Open(Storage.Folder);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new UserException($"The data folder cannot be used: {problem.Message}");
        }
    }
}
