namespace Quorin;

public partial class LetterWindow : PopupWindow;
public partial class QuestRestoreTaskWindow : WindowPopup;
public partial class UnlockCodeChestWindow : WindowPopup;
public abstract partial class BasePuzzleWindow : WindowPopup;
public enum ChestPuzzleType { None, BarelyBreak, JigsawRing, OneLine }
public partial class BarelyBreakPuzzleWindow : BasePuzzleWindow;
public partial class JigsawPuzzleWindow : BasePuzzleWindow;
public partial class OneLinePuzzleWindow : BasePuzzleWindow;
