namespace Quorin.Engine;

public static partial class Net
{
    // Components may send calls while they write their update, so it has a buffer of its own.
    static readonly NetWriter update = new();
    static readonly Dictionary<int, NetView> views = [];
    static readonly List<NetView> viewsToSend = [];
    static readonly Dictionary<int, NetCreation> creations = [];
    static readonly List<NetCreation> waiting = [];
    static readonly Dictionary<int, int> lastGiven = [];
    static float untilUpdate;

    public static INetTemplates? Templates { get; set; }

    /// <summary>An object that every member sees until this one destroys it or leaves. Null outside a room or without such a template.</summary>
    public static SceneObject? Create(string template, Vector3 position, Quaternion rotation, params object?[] data) =>
        Create(Me.Seat, template, position, rotation, data);

    /// <summary>An object of the room: it stays when the master goes, and the next one owns it. Only the master can make it.</summary>
    public static SceneObject? CreateForRoom(string template, Vector3 position, Quaternion rotation, params object?[] data) =>
        IsMaster ? Create(0, template, position, rotation, data) : null;

    static SceneObject? Create(int seat, string template, Vector3 position, Quaternion rotation, object?[] data)
    {
        if (!InRoom || Templates?.Instantiate(template, position, rotation) is not { } made) return null;

        var ids = FreeViews(seat, made.AllInChildren<NetView>(inactive: true).Count);
        var creation = new NetCreation(ids, template, position, rotation, NetValues.AsList(data), Me, ServerTime);
        creation.Write(Begin(NetOp.Create));
        Send(message);
        SetUp(creation, made);
        return made;
    }

    static int[] FreeViews(int seat, int count)
    {
        if (count == 0) throw new ArgumentException("a network object needs a view");
        var (first, last) = seat == 0
            ? (NetRules.FirstRoomView, NetRules.LastView)
            : (seat * NetRules.ViewsPerSeat + 1, (seat + 1) * NetRules.ViewsPerSeat - 1);
        var taken = creations.Values.Concat(waiting).SelectMany(creation => creation.Views).ToHashSet();

        // Ids go round the block, so that late news about a removed object does not meet its successor.
        var at = lastGiven.GetValueOrDefault(seat, last);
        var ids = new int[count];
        for (int found = 0, tried = 0; found < count; tried++)
        {
            if (tried > last - first) throw new InvalidOperationException("all view ids are taken");
            at = at >= last ? first : at + 1;
            if (!taken.Contains(at)) ids[found++] = at;
        }
        lastGiven[seat] = at;
        return ids;
    }

    static void SetUp(NetCreation creation, SceneObject made)
    {
        creation.Object = made;
        creations[creation.Id] = creation;
        foreach (var (view, id) in made.AllInChildren<NetView>(inactive: true).Zip(creation.Views))
        {
            view.InstantiationId = creation.Id;
            view.ViewId = id;
            view.Streams.Forget();
        }
        made.Active = true;
        foreach (var component in made.AllInChildren<INetInstantiated>(inactive: true))
            Guard(() => component.OnNetInstantiate(creation.Data));
    }

    static void TakeCreation(NetReader from, NetMember sender, int time)
    {
        waiting.Add(NetCreation.Read(from, sender, time));
        CreateWaiting();
    }

    /// <summary>Makes what others have created and no template was there for. It is tried ten times a second anyway.</summary>
    public static void CreateWaiting()
    {
        foreach (var creation in waiting.ToArray())
        {
            if (Templates?.Instantiate(creation.Template, creation.Position, creation.Rotation) is not { } made) continue;
            waiting.Remove(creation);
            SetUp(creation, made);
            foreach (var later in creation.TakeKept()) Guard(later);
        }
    }

    /// <summary>Removes an object everywhere. Network objects obey their owner only; others are simply destroyed.</summary>
    public static void Destroy(SceneObject target)
    {
        var view = target.InChildren<NetView>(inactive: true);
        if (view is null || !creations.TryGetValue(view.InstantiationId, out var creation) || !ReferenceEquals(creation.Object, target))
            LiveObject.Destroy(target);
        else if (OwnerOf(creation.Id) == Me) DestroyEverywhere(creation.Id);
        else Log.Error($"{target} belongs to {OwnerOf(creation.Id)} and is not destroyed");
    }

    static void DestroyEverywhere(int id)
    {
        Begin(NetOp.Destroy).ViewId(id);
        Send(message);
        Remove(id);
    }

    /// <summary>Removes every created object of the room; only the master can, before it travels.</summary>
    public static void DestroyAll()
    {
        if (!IsMaster) return;
        Begin(NetOp.DestroyAll);
        Send(message);
        RemoveAllObjects();
    }

    /// <summary>What this client made while the order was on its way is unknown to the others' order, so it is taken back too.</summary>
    static void TakeDestroyAll()
    {
        foreach (var id in creations.Keys.Where(id => OwnerOf(id) == Me).ToArray()) DestroyEverywhere(id);
        RemoveAllObjects();
    }

    static void RemoveObjectsOf(NetMember member)
    {
        foreach (var creation in creations.Values.Concat(waiting).Where(creation => creation.Seat == member.Seat).ToArray()) Remove(creation.Id);
    }

    static void RemoveAllObjects()
    {
        foreach (var creation in creations.Values.Concat(waiting).ToArray()) Remove(creation.Id);
    }

    static void Remove(int id)
    {
        waiting.RemoveAll(creation => creation.Id == id);
        if (!creations.Remove(id, out var creation)) return;

        // Whatever was never switched on went with its scene without a farewell.
        foreach (var view in creation.Views)
            if (FindView(view) is null) views.Remove(view);
        if (!creation.Object.IsAlive()) return;

        // The ids stay readable: components clean up by them while they are switched off.
        foreach (var view in creation.Object.AllInChildren<NetView>(inactive: true)) Forget(view);
        Guard(() => Templates!.Destroy(creation.Object));
    }

    /// <summary>The view of that id, on an inactive object too.</summary>
    public static NetView? FindView(int id) => views.GetValueOrDefault(id).OrNull();

    internal static NetMember? OwnerOf(int viewId) =>
        NetRules.SeatOf(viewId) is var seat and not 0 ? members.Find(member => member.Seat == seat) : Master;

    internal static void Register(NetView view)
    {
        if (view.ViewId > 0 && FindView(view.ViewId) is null) views[view.ViewId] = view;
    }

    internal static void Forget(NetView view)
    {
        if (ReferenceEquals(views.GetValueOrDefault(view.ViewId), view)) views.Remove(view.ViewId);
    }

    static void SendUpdates()
    {
        if (line is null) return;
        if (State >= NetState.Connected && clock.IsQuestionDue())
        {
            Begin(NetOp.Clock).Int(Environment.TickCount);
            line.SendLoosely(message);
        }
        untilUpdate -= Time.UnscaledDelta;
        if (InRoom && untilUpdate <= 0)
        {
            untilUpdate = Math.Max(0, untilUpdate + 1f / UpdatesPerSecond);
            TellScene();
            CreateWaiting();
            DestroyForsaken();
            SendStreams();
        }
        line?.Flush();
    }

    /// <summary>An own object that went down with its scene is gone for the others too.</summary>
    static void DestroyForsaken()
    {
        foreach (var (id, creation) in creations)
            if (!creation.Object.IsAlive() && OwnerOf(id) == Me)
                DestroyEverywhere(id);
    }

    static void SendStreams()
    {
        viewsToSend.Clear();
        foreach (var view in views.Values)
            if (view.IsAlive() && view.Observed.Count > 0 && view.IsMine)
                viewsToSend.Add(view);

        foreach (var view in viewsToSend)
        {
            var empty = BeginStream(view, newcomer: 0);
            view.Streams.Write(update);
            if (update.Length > empty && members.Count > 1) Send(update);
        }
    }

    static void SendStates(NetMember newcomer)
    {
        foreach (var view in views.Values)
        {
            if (!view.IsAlive() || !view.IsMine) continue;
            var empty = BeginStream(view, newcomer.Number);
            view.Streams.WriteStates(update);
            if (update.Length > empty) Send(update);
        }
    }

    static int BeginStream(NetView view, int newcomer)
    {
        update.Begin(NetOp.Stream).Int(newcomer);
        update.ViewId(view.ViewId);
        return update.Length;
    }

    static void ApplyHeldSections()
    {
        if (!InRoom) return;
        viewsToSend.Clear();
        foreach (var view in views.Values)
            if (view.Streams.HasHeld && view.IsAlive())
                viewsToSend.Add(view);
        foreach (var view in viewsToSend) view.Streams.ApplyHeld();
    }
}
