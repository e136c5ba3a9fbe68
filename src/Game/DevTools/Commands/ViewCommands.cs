namespace Quorin;

/// <summary>Lets a developer look at anything, from anywhere.</summary>
static class ViewCommands
{
    const string Onlooker = "Onlooker";

    static Animator Arms => Player.Instance.armsAnimator.firstPersonAnimator;

    [ConsoleCommand("view", "looks at the raft, or at another place, for example: view 6 3 -8 0 1 0; without any, through the player's eyes again")]
    internal static void View(float x = 0, float y = 0, float z = 0, float atX = 0, float atY = 1.4f, float atZ = 0)
    {
        var eye = Camera.Running.FirstOrDefault(static camera => camera.Object.Name == Onlooker)?.Object;
        if (y == 0)
        {
            if (eye is not null) LiveObject.DestroyNow(eye);
            return;
        }
        eye ??= new SceneObject(Onlooker).Add(new Camera { Order = 100, Layers = ~LayerMask.Of(Layers.FirstPerson) }).Object;
        eye.Position = new(x, y, z);
        eye.Forward = new Vector3(atX, atY, atZ) - eye.Position;
    }

    [ConsoleCommand("stand", "moves the player")]
    static void Stand(float x, float z, float y = 2.1f) => Player.Instance.WarpToPosition(new(x, y, z));

    [ConsoleCommand("where", "writes where the player is")]
    static string Where() => FormattableString.Invariant($"{Player.Instance.fpsController.Object.Position:0.0}");

    [ConsoleCommand("face", "turns the player towards a place")]
    static void Face(float x, float y, float z) => Face(new(x, y, z));

    internal static void Face(Vector3 place) => Player.Instance.cameraControll.LookAlong(place - Player.Instance.rotateX.Position);

    [ConsoleCommand("watch", "turns the player towards the shark, alive or dead, or towards a visitor, for example: watch TradeRaft")]
    static void Watch(string kind = "Shark")
    {
        if (Enum.TryParse<TransportType>(kind, ignoreCase: true, out var visitor)) Face(VisitorCommands.Find(visitor).ToWorld(new(0, 2.5f, 0)));
        else if (Scene.Find<SharkView>() is { } shark) Face(shark.Object.ToWorld(new(0, 0.5f, 0)));
    }

    [ConsoleCommand("lens", "sets the height of the player's field of view, in degrees")]
    static void Lens(float degrees) => Player.Instance.cameraControll.fpsVirtualCamera.FieldOfView = degrees;

    [ConsoleCommand("gesture", "stops the hands at a share of a motion, for example: gesture Axe_Destroy 0.3; without one, lets them go on")]
    static void Gesture(string state = "", float share = 0)
    {
        Arms.Speed = state == "" ? 1 : 0;
        if (state != "") Arms.Play(state, share);
    }
}
