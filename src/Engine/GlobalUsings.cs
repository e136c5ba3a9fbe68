global using System.Numerics;
global using Random = Quorin.Engine.Random;
