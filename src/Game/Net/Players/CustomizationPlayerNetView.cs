using System.Collections;

namespace Quorin;

/// <summary>Shows the others what a player looks like and is called.</summary>
public sealed class CustomizationPlayerNetView : Component, INetStreamed
{
    const int NoBody = -1, LongestName = 32;

    Player PlayerOwner => field ??= Object.InParents<Player>()!;

    public NetStreamKind StreamKind => NetStreamKind.State;

    public void SerializeNetView(NetStream stream)
    {
        if (stream.IsWriting) Write(stream);
        else Read(stream);
    }

    void Write(NetStream stream)
    {
        if (PlayerOwner.CurrentCustomizationPlayer.OrNull() is not { } body)
        {
            stream.Write(NoBody);
            return;
        }
        stream.Write((int)PlayerOwner.SexPlayerType);
        stream.Write(AdditionalRPCs.EncodeStr(body.playerName));
    }

    void Read(NetStream stream)
    {
        var type = (SexPlayerType)stream.Read<int>();
        if (type is not (SexPlayerType.Male or SexPlayerType.Female)) return;

        var name = AdditionalRPCs.DecodeStr(stream.Read<byte[]>());
        PlayerOwner.SetSexPlayerType(type);
        PlayerOwner.Run(WaitCurrentCustomizationPlayerCoroutine(type, name[..Math.Min(name.Length, LongestName)]));
    }

    IEnumerator WaitCurrentCustomizationPlayerCoroutine(SexPlayerType type, string name)
    {
        yield return Wait.Until(() => PlayerOwner.SexPlayerType == type && PlayerOwner.CurrentCustomizationPlayer.IsAlive());
        PlayerOwner.CurrentCustomizationPlayer!.playerName = name;
        PlayerOwner.isLoadedCustomizationData = true;
    }
}
