namespace Quorin;

/// <summary>Clothes that cost less for a while.</summary>
public class CustomizationOffer : Singleton<CustomizationOffer>
{
    public void Init() { }
}
