namespace Quorin;

/// <summary>The film before a new game.</summary>
public static class CutScene
{
    public static void Build() => new SceneObject("Film").Add<IntroCutsceneManager>();
}
