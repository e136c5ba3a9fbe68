namespace Quorin;

/// <summary>Makes a list the member of an object, as those who read reports expect it.</summary>
public sealed class z_ArrayWrapper<T>
{
    public T[] items = [];
}
