namespace Quorin.Tests;

public sealed class DialogueTests : EngineTest
{
    readonly SceneObject player, captain;
    readonly List<string> events = [];
    int shells = 100;

    public DialogueTests()
    {
        (player, captain) = (new("player"), new("captain"));
        Dialogues.Add(Json.Read<Dialogue>("""
            {"name":"Trade","start":["hello","again"],"lines":[
              {"id":"hello","text":"Welcome","conditions":["!Greeted"],"actions":["Greet"],"next":["buy","poor","bye"]},
              {"id":"again","text":"You again","next":["buy","poor","bye"]},
              {"id":"buy","text":"A flyer","isReply":true,"conditions":["Shells >= Price"],"actions":["Buy"],"next":["again"]},
              {"id":"poor","text":"Too dear","isReply":true,"conditions":["Shells < Price"]},
              {"id":"bye","text":"Bye","isReply":true,"next":["wave"]},
              {"id":"wave","text":"Farewell"}]}
            """)!);
        Dialogues.Terms.Set("Greeted", false);
        Dialogues.Terms.Set("Price", 100);
        Dialogues.Terms.Set("Shells", shells);
        Dialogues.Terms.Register("Greet", () => Dialogues.Terms.Set("Greeted", true));
        Dialogues.Terms.Register("Buy", () => Dialogues.Terms.Set("Shells", shells -= 100));
        player.Add<Observer>().Events = events;
    }

    public override void Dispose()
    {
        Dialogues.Stop();
        base.Dispose();
    }

    sealed class Observer : Component, IDialogueParticipant
    {
        public List<string> Events = [];
        public void OnConversationStart(SceneObject actor) => Events.Add($"start {actor}");
        public void OnConversationEnd(SceneObject actor) => Events.Add($"end {actor}");
    }

    [Fact]
    public void AnswersFollowTheGameAndTheGameFollowsTheAnswers()
    {
        var talk = Dialogues.Start("Trade", player, captain)!;
        Assert.Equal("Welcome", talk.Line!.Text);
        Assert.Equal(["buy", "bye"], talk.Replies.Select(reply => reply.Id));

        talk.Answer(talk.Replies[0]);
        Assert.Equal(0, shells);
        Assert.Equal("You again", talk.Line.Text);
        Assert.Equal(["poor", "bye"], talk.Replies.Select(reply => reply.Id));

        talk.Answer(talk.Replies[1]);
        Assert.Equal("Farewell", talk.Line.Text);
        Assert.Equal(["start player"], events);

        talk.Continue();
        Assert.Null(Dialogues.Current);
        Assert.Equal(["start player", "end player"], events);
        Assert.Empty(Logged);
    }

    [Fact]
    public void AConversationBrokenOffEndsOnceEvenWhenItsPartnerIsGone()
    {
        var ended = 0;
        Action<Conversation> count = _ => ended++;
        Dialogues.Ended += count;
        Dialogues.Start("Trade", player, captain);
        LiveObject.DestroyNow(captain);

        Dialogues.Stop();
        Dialogues.Stop();

        Dialogues.Ended -= count;
        Assert.Equal(1, ended);
        Assert.Equal(["start player", "end player"], events);
    }
}
