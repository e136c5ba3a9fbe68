using System.Runtime.InteropServices;

namespace Quorin.Engine;

/// <summary>One corner of a triangle, laid out as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector3 Position;
    public Vector3 Normal;
    public Rgba Tint;
    public Finish Finish;
    public Vector2 Uv;
}
