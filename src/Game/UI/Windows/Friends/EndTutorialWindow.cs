namespace Quorin.UI.Windows;

/// <summary>Going online ends the tutorial, so a player who is still in it is asked before his world opens to friends.</summary>
public sealed class EndTutorialWindow : PopupWindow
{
    public void AskFirst(Action openWorld, Action? learnFirst = null)
    {
        if (TutorialManager.Instance.IsTutor) OpenWindow(openWorld, learnFirst);
        else openWorld();
    }
}
