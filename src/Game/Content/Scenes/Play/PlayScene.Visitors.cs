namespace Quorin;

public static partial class PlayScene
{
    /// <summary>They come to the raft only.</summary>
    public static void AddVisitors()
    {
        var visitors = new SceneObject("Visitors");
        Dialogues.Add(SailmanDialogue.Dialogue);
        new SceneObject("Dialogues").Add<DialogManagerUtils>();
        visitors.Add(new TransportManager { tradeRaftSchedule = visitors.Add<TradeRaftSchedule>(), icebergSchedule = visitors.Add<IcebergShedule>() });
    }
}
