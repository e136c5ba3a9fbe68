global using System.Numerics;
global using Quorin.Engine;
global using Quorin.Interaction;
global using Quorin.Island;
global using Quorin.Saves;
global using Quorin.UI;
global using Quorin.UI.Windows;
global using Quorin.Weapons;
global using Random = Quorin.Engine.Random;
