namespace Quorin;

public class LetterWindow : PopupWindow;
public class QuestRestoreTaskWindow : WindowPopup;
