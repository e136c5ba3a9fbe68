namespace Quorin;

/// <summary>Lifts the look of a floating thing with the swell that is drawn between the decks and the horizon.</summary>
public sealed class SwellRider : Component
{
    float restHeight;

    protected override void OnCreated() => restHeight = Object.LocalPosition.Y;

    protected override void OnFrame()
    {
        if (Camera.Main is not { } eye) return;

        var place = Object.Parent!.Position;
        Object.LocalPosition = Object.LocalPosition with { Y = restHeight + Sea.SwellAt(place, eye.Object.Position) };
    }
}
