namespace Quorin;

// What a player sees of his matches outside them.
public partial class BaseUIManager
{
    public PvPFinishMatchPopup PvPFinishMatchPopup = null!;
    public PvPNewLevelPopup PvPNewLevelPopup = null!;
    public PvPPlayerProfile PvPPlayerProfile = null!;
}
