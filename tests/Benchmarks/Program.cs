using Quorin.Benchmarks;

if (args is ["rooms"]) RoomLoad.Run();
else Console.WriteLine("Usage: rooms");
