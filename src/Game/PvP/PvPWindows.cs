namespace Quorin;

public class PvPMatchResultsTable : WindowPopup;
public class PvPScorePanel : WindowPopup;
public class PvPSpawnObjectMenu : WindowPopup;
public class PvPFinishMatchWindow : WindowPopup;
public class PvPFinishMatchMomentOfGlory : WindowPopup;
public class PvPFinishMatchTopPanel : WindowPopup;
public class PvPKillerVictimWindow : WindowPopup;
