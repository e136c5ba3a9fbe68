namespace Quorin;

public sealed record MaterialDlcData(MeshRenderer renderer, string assetName)
{
    public void ChangeMaterial(Material? material)
    {
        if (material is not null && renderer.IsAlive()) renderer.Material = material;
    }
}
