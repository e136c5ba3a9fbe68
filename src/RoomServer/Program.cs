using System.Text.Json;
using Quorin.Engine;
using Quorin.RoomServer;

// Usage: Quorin.RoomServer [settings.json]
var settings = (args is [var file] ? JsonSerializer.Deserialize<RoomServiceSettings>(File.ReadAllText(file)) : null) ?? new();
settings.IdentityFile ??= Path.Combine(Storage.PlayersFolder, RoomServiceSettings.UsualIdentityFile);
using var service = new RoomService(settings, line => Console.WriteLine($"{DateTime.Now:s} {line}"));
Console.WriteLine($"Rooms are open on port {service.Port}. Ctrl+C closes them.");

var closing = new ManualResetEventSlim();
Console.CancelKeyPress += (_, key) => { key.Cancel = true; closing.Set(); };
AppDomain.CurrentDomain.ProcessExit += (_, _) => service.Dispose();
closing.Wait();
