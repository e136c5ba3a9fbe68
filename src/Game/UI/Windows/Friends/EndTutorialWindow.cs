namespace Quorin.UI.Windows;

/// <summary>Opening a world to friends ends the tutorial, so a player who is still in it is asked first.</summary>
public sealed class EndTutorialWindow : PopupWindow
{
    public void AskFirst(Action openWorld, Action? learnFirst = null)
    {
        if (TutorialManager.Instance.IsTutor) OpenWindow(openWorld, learnFirst);
        else openWorld();
    }
}
