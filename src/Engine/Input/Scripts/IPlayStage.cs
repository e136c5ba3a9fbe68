namespace Quorin.Engine;

/// <summary>What a play script can see and do besides the devices.</summary>
public interface IPlayStage
{
    /// <summary>The middle of a visible text on the screen, in the units of the pointer; null when it is not shown.</summary>
    Vector2? FindText(string text);

    /// <summary>A named fact about the game, such as "scene" or "state"; null when there is no such fact.</summary>
    string? Fact(string name);

    void TakePicture(string path);
}
