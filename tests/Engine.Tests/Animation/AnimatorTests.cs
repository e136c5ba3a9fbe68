using System.Globalization;

namespace Quorin.Tests;

public sealed class AnimatorTests : EngineTest
{
    enum Hand { Left, Right }

    sealed class Arms : Component
    {
        public readonly List<string> Heard = [];
        public Action? OnUseEnd;

        [EventMark] void SetHand(Hand hand) => Heard.Add($"hand {hand}");
        [EventMark] void EatEnd() => Heard.Add("eaten");
        [EventMark] void Step(float loudness = 1) => Heard.Add($"step {loudness}");

        [EventMark]
        void UseEnd()
        {
            Heard.Add("used");
            OnUseEnd?.Invoke();
        }
    }

    sealed class Diary : StateBehaviour
    {
        public static readonly List<string> Lines = [];

        protected override void OnEnter(Animator animator, StateInfo state) => Lines.Add(string.Create(CultureInfo.InvariantCulture, $"enter {state.Name} {state.Time:0.0}"));
        protected override void OnFrame(Animator animator, StateInfo state) => Lines.Add(string.Create(CultureInfo.InvariantCulture, $"frame {state.Time:0.0}"));
        protected override void OnExit(Animator animator, StateInfo state) => Lines.Add(string.Create(CultureInfo.InvariantCulture, $"exit {state.Time:0.0}"));
    }

    static readonly AnimatedNumber glow = AnimatedNumber.Of<SceneObject>("Lamp", (o, v) => o.LocalScale = new Vector3(v), rest: 1);

    static readonly AnimationClip idle = new AnimationClip("Idle", 2).Loop().Turn("Arm", (0, 0, 0, 0), (1, 10, 0, 0));
    static readonly AnimationClip walk = new AnimationClip("Walk", 1).Loop()
        .Move("Leg", (0, 0, 0, 1), (0.5f, 0, 0, -1)).Turn("Arm", (0, 40, 0, 0)).Mark(0.5f, "Step", 2)
        .Travel((0, 0, 0, 0, 0), (1, 0, 0, 3, 0));
    static readonly AnimationClip eat = new AnimationClip("Eat", 1)
        .Turn("Arm", (0, -90, 0, 0)).Number(glow, (0, 1), (0.5f, 3)).Mark(1, "EatEnd").Mark(0, "SetHand", 1).Mark(0.5f, "UseEnd");

    static readonly AnimationSet set = new("Arms", set =>
    {
        set.Floats("Move");
        set.Float("Pace", 1);
        set.Bools("Dead");
        set.Ints("Kind");

        var body = set.Layer("Body");
        body.State("Idle", idle).To("Walk", 0, When.Above("Move", 0.1f));
        body.State("Walk", walk).SpeedFrom("Pace").To("Idle", 0, When.Below("Move", 0.1f));
        body.State("Dead");
        body.Any.To("Dead", 0, "Dead");

        var arms = set.Layer("Arms", "Shoulder");
        arms.State("Free");
        arms.Gesture("Eat", eat, blend: 0).With<Diary>();
    });

    readonly SceneObject man;
    readonly Arms arms;
    readonly Animator animator;

    public AnimatorTests()
    {
        Diary.Lines.Clear();
        man = new SceneObject("man");
        _ = new SceneObject("Arm", new SceneObject("Shoulder", man));
        _ = new SceneObject("Leg", man) { LocalPosition = new Vector3(0, 1, 0) };
        _ = new SceneObject("Lamp", man);
        arms = man.Add<Arms>();
        animator = man.Add(new Animator { Animations = set });
    }

    Vector3 Leg => man.Child("Leg")!.LocalPosition;
    float ArmPitch => man.Child("Shoulder/Arm")!.LocalAngles.X;

    [Fact]
    public void AnActionShowsInItsOwnFrameWhileTheLegsGoOn()
    {
        animator.Set("Move", 1);
        animator.Fire("Eat");
        Frames(1, 0.1f);
        Assert.Equal(270, ArmPitch, 0.1f);
        Assert.Equal(("Walk", "Eat"), (animator.State().Name, animator.State("Arms").Name));
        Assert.False(animator.GetBool("Eat"));

        Frames(4, 0.1f);
        Assert.Equal(new Vector3(0, 1, -1), Leg);
        Assert.True(man.Child("Lamp")!.LocalScale.X > 2.9f);

        Frames(7, 0.1f);
        Assert.Equal(40, ArmPitch, 0.1f);
        Assert.Equal(1, man.Child("Lamp")!.LocalScale.X);
        Assert.Equal(["hand Right", "step 2", "used", "eaten"], arms.Heard);
        Assert.Empty(Logged);
    }

    [Fact]
    public void MarksFireOncePerRoundInOrderHoweverFastTheClipPasses()
    {
        animator.Speed = 1000;
        animator.Fire("Eat");
        Frames(2);
        Assert.Equal(["hand Right", "used", "eaten"], arms.Heard);

        arms.Heard.Clear();
        animator.Speed = 1;
        animator.Set("Move", 1);
        for (var i = 0; i < 4; i++) animator.Advance(0.75f);
        Assert.Equal(["step 2", "step 2", "step 2"], arms.Heard);
    }

    [Fact]
    public void AStateLeftEarlyKeepsItsLaterMarksAndStartsAnewByItsTrigger()
    {
        animator.Fire("Eat");
        Frames(2, 0.2f);
        animator.Fire("Eat");
        Frames(1, 0.2f);
        Assert.Equal(["hand Right", "hand Right"], arms.Heard);
        Assert.Equal(["enter Eat 0.0", "frame 0.2", "frame 0.4", "exit 0.4", "enter Eat 0.0", "frame 0.2"], Diary.Lines);
    }

    [Fact]
    public void OnlyAnInactiveObjectForgetsItsValues()
    {
        animator.Set("Kind", 3);
        animator.Set(NameHash.Of("Move"), 0.5f);
        animator.Set("unknown", 1);
        animator.Animations = set;
        animator.Enabled = false;
        animator.Enabled = true;
        Assert.Equal((3, 0.5f), (animator.GetInt("Kind"), animator.GetFloat("Move")));

        animator.Enabled = false;
        man.Active = false;
        Assert.Empty(animator.Parameters);
        animator.Set("Kind", 5);

        man.Active = true;
        Assert.Equal((0, 1f), (animator.GetInt("Kind"), animator.GetFloat("Pace")));
        Assert.Equal(set.Parameters, animator.Parameters);
    }

    [Fact]
    public void AMarkMayEndTheLifeOfItsObject()
    {
        arms.OnUseEnd = () => man.Active = false;
        animator.Fire("Eat");
        Frames(1, 0.25f);
        animator.Advance(2);
        Assert.Equal(["hand Right", "used"], arms.Heard);

        man.Active = true;
        Frames(10);
        Assert.Equal(2, arms.Heard.Count);
        Assert.Equal("Free", animator.State("Arms").Name);
    }

    [Fact]
    public void StatesPlayFromATimeAndTravelOnlyWhenAllowed()
    {
        animator.Set("Move", 1);
        animator.Set("Pace", 0);
        animator.Play("Walk", 0.25f);
        Frames(5);
        Assert.Equal((0.25f, 1f, true), (animator.State().Time, animator.State().Length, animator.State().IsLoop));
        Assert.Equal(Vector3.Zero, man.Position);

        man.Angles = new Vector3(0, 90, 0);
        animator.RootMotion = true;
        animator.Set("Pace", 1);
        Frames(8, 0.25f);
        Assert.Equal(6, man.Position.X, 0.01f);
        Assert.Equal(2.25f, animator.State().Time, 0.01f);
    }

    [Fact]
    public void ABlendTreeMixesItsNeighboursAndKeepsStep()
    {
        static AnimationClip Lean(float pitch, float seconds) => new AnimationClip($"Lean {pitch}", seconds).Loop().Turn("Arm", (0, pitch, 0, 0));
        animator.Animations = new AnimationSet("Directions", s =>
        {
            s.Floats("MoveDirX", "MoveDirY");
            s.Layer("Body").State("Move", new BlendTree("MoveDirX", "MoveDirY")
                .Add(Lean(0, 1), 0, 0).Add(Lean(40, 2), 0, 1).Add(Lean(80, 4), 1, 0));
        });
        animator.Set("MoveDirY", 0.5f);
        Frames(1);
        Assert.Equal(20, ArmPitch, 0.1f);
        Assert.Equal(1.5f, animator.State().Length, 0.01f);

        animator.Set("MoveDirY", 0);
        animator.Set("MoveDirX", 2);
        Frames(1);
        Assert.Equal(80, ArmPitch, 0.1f);
    }

    [Fact]
    public void ALoopHasNoSeamAndASpinGoesOn()
    {
        animator.Animations = new AnimationSet("Wheel", s => s.Layer("Body").State("Turn", new AnimationClip("Turn", 2).Loop()
            .Turn("Arm", (0, 0, 0, 0), (2, 0, 360, 0)).Move("Leg", (0.4f, 1, 0, 0), (1.4f, -1, 0, 0))));
        var before = Leg;
        for (var i = 1; i <= 40; i++)
        {
            Frames(1, 0.1f);
            Assert.True(i == 1 || Vector3.Distance(before, Leg) < 0.35f);
            before = Leg;
            Assert.Equal(i * 18 % 360, Rotations.Wrap(man.Child("Shoulder/Arm")!.LocalAngles.Y + 1) - 1, 0.1f);
        }
    }

    [Fact]
    public void AWrongSetSaysWhatIsWrong()
    {
        void Fails(string reason, Action<AnimationSet> author) =>
            Assert.Contains(reason, Assert.Throws<InvalidOperationException>(() => new AnimationSet("Bad", author)).Message);

        Fails("no state", s => s.Layer("Body"));
        Fails("leads to Nowhere", s => s.Layer("Body").State("Idle").To("Nowhere"));
        Fails("parameter Ghost", s => s.Layer("Body").State("Idle").To("Idle", "Ghost"));
        Fails("already", s => { s.Bools("Cut"); s.Triggers("Cut"); });
        Assert.Throws<ArgumentOutOfRangeException>(() => new AnimationClip("Late", 1).Mark(1.1f, "Never"));
    }

    [Fact]
    public void NamesHaveTheSameHashEverywhere()
    {
        Assert.Equal(unchecked((int)0xE40C292C), NameHash.Of("a"));
        Assert.Equal(unchecked((int)0xBF9CF968), NameHash.Of("foobar"));
    }

    [Fact]
    public void ATimelinePlaysSignalsAndEndsOnce()
    {
        animator.Enabled = false;
        var ends = 0;
        var film = new SceneObject("film").Add<Timeline>()
            .Add(0.5f, new AnimationClip("Wave", 0.5f).Turn("Arm", (0, 0, 0, 0), (0.5f, 60, 0, 0)), man)
            .Signal(0, man, "UseEnd").Signal(0.75f, man, "EatEnd").Signal(1.5f, man, "Step", 3);
        film.Ended += () => ends++;
        film.Play();
        Assert.Equal(["used"], arms.Heard);

        Frames(9, 0.1f);
        film.Pause();
        Frames(9, 0.1f);
        Assert.Equal(["used", "eaten"], arms.Heard);

        film.Jump(1);
        film.Evaluate();
        Assert.Equal(60, ArmPitch, 0.1f);
        film.Play();
        Frames(20, 0.1f);
        Assert.Equal(["used", "eaten", "step 3"], arms.Heard);
        Assert.Equal((1, false), (ends, film.IsPlaying));
    }
}
