namespace Quorin.Engine;

/// <summary>
/// Plays an <see cref="AnimationSet"/> on the objects below its own. Disabled, it keeps all its values;
/// when its object was inactive, it begins anew with the defaults.
/// </summary>
public sealed partial class Animator : Component, ICopied
{
    readonly Dictionary<SceneObject, RestPose> rests = [];
    readonly Queue<EventMark> passedMarks = [];
    AnimationSet? set;
    LayerPlayer[] layers = [];
    Rig? rig;
    BodyPose? body;
    int activation;

    /// <summary>Another set starts in its first states; the same one again changes nothing.</summary>
    public AnimationSet? Animations
    {
        get => set;
        set
        {
            if (ReferenceEquals(set, value)) return;

            if (activation == Object?.Activations && Object.ActiveInScene)
                foreach (var layer in layers) layer.Leave();
            set = value;
            activation = 0;
            layers = [];
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>Runs on while the game's time stands still.</summary>
    public bool Unscaled { get; set; }

    /// <summary>Lets the travel of clips carry the animator's own object.</summary>
    public bool RootMotion { get; set; }

    /// <summary>Starts a state now, at a share of its length. An unknown state changes nothing.</summary>
    public void Play(string state, float at = 0, string? layer = null, float blend = 0)
    {
        if (!IsAwake()) return;

        foreach (var player in layers)
            if ((layer is null || layer == player.Layer.Name) && player.Layer.Find(state) is { } found)
            {
                player.Enter(found, at, blend);
                return;
            }
    }

    /// <summary>The current state of a layer; of the first one when no name is given.</summary>
    public StateInfo State(string? layer = null) => Player(layer)?.Info ?? default;

    /// <summary>Passes time at once instead of with the frame, and shows the pose.</summary>
    public void Advance(float seconds)
    {
        Move(seconds);
        SendMarks();
    }

    void ICopied.CopyFrom(Component original, Func<object?, object?> twin)
    {
        foreach (var (bone, rest) in ((Animator)original).rests)
            if (twin(bone) is SceneObject copy && !ReferenceEquals(copy, bone)) rests[copy] = rest;
    }

    internal void Await(EventMark mark) => passedMarks.Enqueue(mark);

    internal void Carry(Vector4 travel)
    {
        if (!RootMotion || travel == default) return;

        Object.LocalPosition += Vector3.Transform(travel.AsVector3() * Object.LocalScale, Object.LocalRotation);
        Object.LocalRotation *= Rotations.FromAngles(0, travel.W, 0);
    }

    void Move(float seconds)
    {
        if (!IsAwake()) return;

        var playing = layers;
        foreach (var layer in playing) layer.Advance(seconds * Speed);
        if (!ReferenceEquals(playing, layers) || !Object.ActiveInScene) return;

        ForgetUsedTriggers();
        body!.Clear();
        foreach (var layer in layers) layer.Cover(body);
        rig!.Show(body);
    }

    void SendMarks()
    {
        // An answer may end this life of the object, and with it the marks that are left.
        while (Object.ActiveInScene && passedMarks.TryDequeue(out var mark))
            EventMarks.Send(Object, mark.Method, mark.Argument);
    }

    LayerPlayer? Player(string? name) => !IsAwake() ? null : name is null ? layers[0] : Array.Find(layers, l => l.Layer.Name == name);

    /// <summary>Whether there is something to play; begins anew if the object was inactive since the last time.</summary>
    bool IsAwake()
    {
        if (set is null || IsDestroyed || !Object.ActiveInScene) return false;
        if (activation == Object.Activations) return true;

        // The game may have put the object elsewhere since its last life. A pulse that was cut short leaves it no larger.
        if (activation != 0 && rests.TryGetValue(Object, out var rest)) rests[Object] = new(Object.LocalPosition, Object.LocalRotation, rest.Scale);
        activation = Object.Activations;
        values = [.. set.Parameters.Select(static p => p.Default)];
        passedMarks.Clear();
        usedTriggers.Clear();
        rig = new Rig(Object, set.Index, rests);
        body = new BodyPose(set.Index);
        layers = [.. set.Layers.Select(l => new LayerPlayer(this, l, rig))];
        return true;
    }
}
