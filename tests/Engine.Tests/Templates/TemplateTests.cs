namespace Quorin.Tests;

public sealed class TemplateTests : EngineTest
{
    sealed class Lid : Component
    {
        public int Weight;
    }

    sealed class Chest : Component
    {
        [Wired("Body/Lid")] readonly Lid lid = null!;
        public SceneObject? Handle;
        public SceneObject? Owner;
        public List<Lid> Lids = [];
        public int Slots { get; set; }
        public bool WasWiredWhenCreated;

        public Lid TheLid => lid;
        protected override void OnCreated() => WasWiredWhenCreated = lid is not null && Handle is not null;
    }

    static readonly Template chest = new("Chest", root =>
    {
        var lid = new SceneObject("Lid", new SceneObject("Body", root)) { LocalPosition = new Vector3(0, 1, 0) };
        lid.Add(new Lid { Weight = 3 });
        root.Add(new Chest { Handle = new SceneObject("Handle", lid), Slots = 12 });
    });

    [Fact]
    public void ATemplateArrivesFinishedWiredAndInPlace()
    {
        var raft = new SceneObject("Raft") { Position = new Vector3(10, 0, 0), Angles = new Vector3(0, 90, 0) };
        var made = Scene.Create(chest, new Vector3(10, 1, 5), Quaternion.Identity, raft);

        Assert.True(made.Get<Chest>()!.WasWiredWhenCreated);
        Assert.Same(made.Child("Body/Lid")!.Get<Lid>(), made.Get<Chest>()!.TheLid);
        Assert.True(Vector3.Distance(new Vector3(10, 2, 5), made.Child("Body/Lid")!.Position) < 1e-4f);
        Assert.Empty(Logged);
    }

    [Fact]
    public void ACopyRefersToItsOwnPartsAndSharesTheRest()
    {
        var player = new SceneObject("Player");
        var first = Scene.Create(chest, Vector3.Zero, Quaternion.Identity);
        var original = first.Get<Chest>()!;
        original.Owner = player;
        original.Slots = 20;
        original.Lids.Add(original.TheLid);
        first.Child("Body")!.Active = false;

        var copy = Scene.Create(first, Vector3.UnitX, Quaternion.Identity).Get<Chest>()!;
        var lid = copy.Object.Child("Body/Lid")!.Get<Lid>()!;
        Assert.NotSame(original.TheLid, lid);
        Assert.Same(lid, copy.TheLid);
        Assert.Equal([lid], copy.Lids);
        Assert.Same(copy.Object.Child("Body/Lid/Handle"), copy.Handle);
        Assert.Same(player, copy.Owner);
        Assert.Equal((20, 3), (copy.Slots, lid.Weight));
        Assert.False(copy.Object.Child("Body")!.Active);
        Assert.Single(original.Lids);
        Assert.Empty(Logged);
    }

    [Fact]
    public void ACorpseKeepsTheClothesAndThePoseOfTheBody()
    {
        var body = new SceneObject("Body");
        var arm = new SceneObject("Arm", body) { LocalPosition = Vector3.UnitX };
        var skeleton = body.Add<Skeleton>();
        skeleton.Bind([body, arm]);
        var shirt = new SceneObject("Shirt", body).Add(new SkinnedRenderer { Skeleton = skeleton, ColourOverride = Colour.Black });
        var cloth = shirt.Material.Copy();
        shirt.SetMaterial(1, cloth);
        body.Add(new LineRenderer()).Points.Add(Vector3.One);
        arm.LocalAngles = new Vector3(0, 90, 0);

        var corpse = Scene.Create(body);
        var copy = corpse.Child("Shirt")!.Get<SkinnedRenderer>()!;
        Assert.Same(corpse.Get<Skeleton>(), copy.Skeleton);
        Assert.Equal([corpse, corpse.Child("Arm")!], copy.Skeleton!.Bones);
        Assert.Equal((Colour.Black, cloth), (copy.ColourOverride!.Value, copy.Materials[1]));
        Assert.Equal(skeleton.Pose.ToArray(), copy.Skeleton.Pose.ToArray());
        Assert.Equal([Vector3.One], corpse.Get<LineRenderer>()!.Points);
        Assert.Empty(Logged);
    }

    [Fact]
    public void ContentAnswersOnceAndAtOnceWhenItIsLoaded()
    {
        var answers = new List<string>();
        void Ask(string reference) =>
            Content.Request<Template>(reference, (entry, error) => answers.Add($"{reference} {entry} {error}"));

        Content.Define("island", () => chest);
        Content.Define("word", () => "text");
        Content.Define("broken", () => throw new InvalidDataException("no island"));
        foreach (var reference in (string[])["island", "nowhere", "word", "broken"]) Ask(reference);
        Assert.Empty(answers);

        Frames(3);
        Assert.Equal(["island Chest None", "nowhere  Missing", "word  WrongKind", "broken  Unreadable"], answers);

        answers.Clear();
        Ask("island");
        Assert.Equal(["island Chest None"], answers);
    }
}
