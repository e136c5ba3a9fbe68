namespace Quorin;

/// <summary>Values of the game that travel in messages. Every peer knows them by the same letters.</summary>
static class NetTypes
{
    public static void Register()
    {
        NetValues.Register((byte)'I', IslandRouteListData.Serialize, IslandRouteListData.Deserialize);
        NetValues.Register((byte)'C', ColorNetModel.Serialize, ColorNetModel.Deserialize);
        NetValues.Register((byte)'S', SkinModel.Serialize, SkinModel.Deserialize);
        NetValues.Register((byte)'M', ColorSkinModel.Serialize, ColorSkinModel.Deserialize);
    }
}
