namespace Quorin.UI;

/// <summary>The sound of the interface itself; scenes without sound stay silent.</summary>
public static class InterfaceSound
{
    public static void Click() => AudioManager.Instance?.PlayUIClick();
}
