namespace Quorin.UI.Windows;

/// <summary>In company nobody is taught, so whoever is still learning is asked before his world opens to friends.</summary>
public sealed class EndTutorialWindow : PopupWindow
{
    public void AskFirst(Action openWorld, Action? learnFirst = null)
    {
        if (TutorialManager.Instance.IsTutor) OpenWindow(openWorld, learnFirst);
        else openWorld();
    }
}
