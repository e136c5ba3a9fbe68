namespace Quorin;

/// <summary>What the captain has to say.</summary>
public static class SailmanDialogue
{
    static readonly string[] questions = ["AskTrade", "AskFlyer", "AskFlyerPrice", "Stay", "Goodbye"];

    public static Dialogue Dialogue { get; } = new()
    {
        Name = CaptainInteractionObject.Conversation,
        Start = ["Meet", "Welcome", "Again"],
        Lines =
        [
            Says("Meet", questions, ["NeedTutorial", "!SpokenWelcomeDialog"], "DisableWelcomeDialog"),
            Says("Welcome", questions, ["!SpokenWelcomeDialog"], "DisableWelcomeDialog"),
            Says("Again", questions),
            Asks("AskTrade", ["LessonBuy"]),
            Says("LessonBuy", ["LessonSell"]),
            Says("LessonSell", ["LessonBoard"]),
            Says("LessonBoard", questions, [], "SetTutorialTradeComplete"),
            Asks("AskFlyer", ["FlyerSold", "FlyerKept"], ["CanBuyFlayerCaptain"], "BuyFlayer"),
            Says("FlyerSold", questions, ["!CanBuyFlayer"]),
            Says("FlyerKept", questions),
            Asks("AskFlyerPrice", ["FlyerPrice"], ["CanBuyFlayer", "!CanBuyFlayerCaptain"]),
            Says("FlyerPrice", questions),
            Asks("Stay", []),
            Asks("Goodbye", ["Farewell"]),
            Says("Farewell", [], [], "SayGoodbayTradeRaft"),
        ],
    };

    static DialogueLine Says(string id, string[] next, string[]? conditions = null, params string[] actions) =>
        new() { Id = id, Text = $"Captain/{id}", Next = next, Conditions = conditions ?? [], Actions = actions };

    static DialogueLine Asks(string id, string[] next, string[]? conditions = null, params string[] actions) =>
        new() { Id = id, Text = $"Captain/{id}", IsReply = true, Next = next, Conditions = conditions ?? [], Actions = actions };
}
