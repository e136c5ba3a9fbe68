namespace Quorin;

public class LetterWindow : PopupWindow
{
    public void OpenWindow(string description, QuestLetterInteractionObject.LetterType currentLetterType, Action closeAction) => base.OpenWindow(closeAction, closeAction);
}

public class QuestRestoreTaskWindow : WindowPopup
{
    public void Show(QuestResourceInteractionObject.ResourcesRestore[] resources) { }
    public void UpdateInfo() { }
}
