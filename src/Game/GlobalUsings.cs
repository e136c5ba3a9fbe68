global using System.Numerics;
global using Quorin.Engine;
global using Random = Quorin.Engine.Random;
global using Quorin.Saves;
