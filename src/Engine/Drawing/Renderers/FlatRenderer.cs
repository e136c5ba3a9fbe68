namespace Quorin.Engine;

/// <summary>Draws by flat pieces that are laid out anew for every view: sparks, ropes of light, signs.</summary>
public abstract class FlatRenderer : Renderer
{
    protected FlatRenderer()
    {
        CastsShadow = false;
        Material = FlatMaterials.Clear;
    }

    public abstract void LayOut(FlatPieces pieces, in CameraView view);
}
