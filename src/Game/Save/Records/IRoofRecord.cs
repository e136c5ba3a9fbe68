namespace Quorin.Saves;

/// <summary>Roofs hold each other up: besides its parent, one rests on the piece whose snap point it was placed on.</summary>
interface IRoofRecord
{
    int ParentRoof { get; }
}
