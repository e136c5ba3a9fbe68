namespace Quorin.UI;

/// <summary>Darkness that closes from above and below while the player falls asleep.</summary>
static class Eyelids
{
    const float Seconds = 0.9f;

    static readonly AnimationSet blinking = new("Eyelids", static set =>
    {
        set.Bools("Closed");
        var layer = set.Layer("Base");
        layer.State("Open", Lids("Open", 0)).To("Close", Seconds, "Closed");
        layer.State("Close", Lids("Close", 1)).To("Open", Seconds, When.Not("Closed"));
    });

    public static void Build(Element screen, BaseUIManager ui)
    {
        var eyes = screen.Area("Eyes").Spread();
        Lid(eyes, "Upper", from: 0.5f, to: 1, pivot: 1);
        Lid(eyes, "Lower", from: 0, to: 0.5f, pivot: 0);
        ui.eyesAnimator = eyes.Object.Add(new Animator { Animations = blinking });
    }

    static void Lid(Element eyes, string name, float from, float to, float pivot)
    {
        var lid = eyes.Box(new BoxStyle { Fill = Colour.Black }, name);
        (lid.AnchorMin, lid.AnchorMax, lid.Pivot) = (new(0, from), new(1, to), new(0.5f, pivot));
        (lid.Size, lid.CatchesPointer) = (new(0, 2), false);
    }

    static AnimationClip Lids(string name, float height) =>
        new AnimationClip(name, 1).Loop().Scale("Upper", (0, 1, height, 1)).Scale("Lower", (0, 1, height, 1));
}
