namespace Quorin.Engine;

/// <summary>Walks a <see cref="BoundsTree{T}"/>, entering only the boxes it cares about.</summary>
interface IBoundsVisitor<T>
{
    bool Enters(in Bounds bounds);
    void Visit(T item);
}
