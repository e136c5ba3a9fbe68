namespace Quorin;

/// <summary>Who is poisoned looks green to everybody. Dyed clothes and skins keep their own colour below it.</summary>
public sealed class PoisonBuffView : Component
{
    static readonly Colour poisonedColor = Colour.Hex("#7FD463");

    readonly Dictionary<Renderer, Colour?> meshToColor = [];

    public void UpdateView(bool hasPoison)
    {
        Show(hasPoison);
        if (Get<NetView>() is { IsMine: true } view) view.Call(nameof(RPC_UpdateView), NetTarget.Others, hasPoison);
    }

    /// <summary>Whoever comes later has not heard of it.</summary>
    public void TellTo(NetMember newcomer)
    {
        if (meshToColor.Count > 0 && Get<NetView>() is { IsMine: true } view) view.Call(nameof(RPC_UpdateView), newcomer, true);
    }

    [NetCall(From = NetSender.Owner)]
    void RPC_UpdateView(bool hasPoison) => Show(hasPoison);

    void Show(bool hasPoison)
    {
        if (Get<Player>() is { } player) player.Stats.poisoned = hasPoison;
        foreach (var (mesh, colour) in meshToColor)
            if (mesh.IsAlive()) mesh.ColourOverride = colour;
        meshToColor.Clear();
        if (!hasPoison) return;

        foreach (var mesh in Object.AllInChildren<SkinnedRenderer>(inactive: true))
        {
            meshToColor[mesh] = mesh.ColourOverride;
            mesh.ColourOverride = (mesh.ColourOverride ?? Colour.White) * poisonedColor;
        }
    }
}
