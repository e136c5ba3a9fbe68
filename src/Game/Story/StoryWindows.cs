namespace Quorin;

public class LetterWindow : PopupWindow;
public class QuestRestoreTaskWindow : WindowPopup;
public class UnlockCodeChestWindow : WindowPopup;
public abstract class BasePuzzleWindow : WindowPopup;
public enum ChestPuzzleType { None, BarelyBreak, JigsawRing, OneLine }
public class BarelyBreakPuzzleWindow : BasePuzzleWindow;
public class JigsawPuzzleWindow : BasePuzzleWindow;
public class OneLinePuzzleWindow : BasePuzzleWindow;
