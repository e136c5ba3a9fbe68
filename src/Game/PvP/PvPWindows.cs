namespace Quorin;

public partial class PvPMatchResultsTable : WindowPopup;
public partial class PvPLoadingScreen : WindowPopup;
public partial class PvPRespawnWindow : WindowPopup;
public partial class PvPScorePanel : WindowPopup;
public partial class PvPSpawnObjectMenu : WindowPopup;
public partial class PvPFinishMatchWindow : WindowPopup;
public partial class PvPFinishMatchMomentOfGlory : WindowPopup;
public partial class PvPFinishMatchTopPanel : WindowPopup;
public partial class PvPKillerVictimWindow : WindowPopup;
public partial class PvPDamageIndicator : WindowPopup;
public partial class PvPCrosshair : WindowPopup;
public partial class PvPAFKWarningPopup : WindowPopup;
