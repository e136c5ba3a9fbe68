namespace Quorin;

/// <summary>Puts materials on renderers as soon as they have been loaded.</summary>
public sealed class MaterialDlcChanger : Component
{
    public MaterialDlcData[] MaterialDlcDatas = [];

    protected override void OnCreated()
    {
        foreach (var data in MaterialDlcDatas) AssetsPreloader.Instance?.GetMaterial(data.assetName, response => data.ChangeMaterial(response.result));
    }
}
