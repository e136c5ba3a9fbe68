namespace Quorin;

// Questions on the way to a match.
public partial class BaseUIManager
{
    public PvPPromoPopup PvPPromoPopup = null!;
    public PvPReconnectPopup PvPReconnectPopup = null!;
}
