using System.Diagnostics;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Quorin.Engine;
using Quorin.RoomServer;

namespace Quorin.Desktop;

/// <summary>
/// The room service that all games on this machine share. It is a process of its own, so that whoever opened it can quit without
/// ending the others' match, and goes when nobody has been there for a while.
/// </summary>
static class LocalRooms
{
    /// <summary>The first word of the command line that starts it; the port and the file of user ids follow.</summary>
    public const string Command = "--rooms";

    const int PatientSeconds = 30;

    public static IDisposable? Open(int port)
    {
        if (IsTaken(port)) return null;

        var program = Environment.ProcessPath!;
        var start = new ProcessStartInfo(program)
        {
            CreateNoWindow = true,
            // Whoever reads what the game prints must not wait for this one too.
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        if (Path.GetFileNameWithoutExtension(program) == "dotnet") start.ArgumentList.Add(Environment.GetCommandLineArgs()[0]);
        foreach (var word in (string[])[Command, $"{port}", Path.Combine(Storage.Folder, RoomServiceSettings.UsualIdentityFile)]) start.ArgumentList.Add(word);
        Process.Start(start)?.Dispose();
        return null;
    }

    public static int Run(string port, string identityFile)
    {
        // The terminal's end, or Ctrl+C in it, is meant for the game.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, static signal => signal.Cancel = true);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, static signal => signal.Cancel = true);
        // Whatever ends the game may reach this one too. The others play on, and the last of them takes it along.
        var patience = PatientSeconds;
        using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, signal => (signal.Cancel, patience) = (true, 0));
        using var service = new RoomService(new() { Port = int.Parse(port), IdentityFile = identityFile });
        for (var quiet = 0; quiet == 0 || quiet < patience; quiet = service.IsEmpty ? quiet + 1 : 0) Thread.Sleep(1000);
        return 0;
    }

    static bool IsTaken(int port)
    {
        try
        {
            using var probe = new UdpClient(port);
            return false;
        }
        catch (SocketException)
        {
            return true;
        }
    }
}
