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

public class UnlockCodeChestWindow : WindowPopup
{
    public void OpenWindow(string correctCode, Action correctSuccess, Action close) => close();
}

public abstract class BasePuzzleWindow : WindowPopup
{
    Action? closeAction;

    public virtual void OpenWindow(Action correctSuccess, Action close)
    {
        closeAction = close;
        OpenWindow();
    }

    public virtual void Button_CloseWindow()
    {
        CloseWindow();
        closeAction?.Invoke();
    }
}

public enum ChestPuzzleType { None, BarelyBreak, JigsawRing, OneLine }
public class BarelyBreakPuzzleWindow : BasePuzzleWindow;
public class JigsawPuzzleWindow : BasePuzzleWindow;
public class OneLinePuzzleWindow : BasePuzzleWindow;
