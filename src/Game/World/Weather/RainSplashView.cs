namespace Quorin;

/// <summary>Drops that burst on the deck, and the rings they leave.</summary>
public sealed class RainSplashView : Component
{
    public Particles splashParticle = null!, waveParticle = null!;

    RainSplashType _rainSplashType;

    public enum RainSplashType { Rain, Snow }

    public void SetView(RainSplashType splashType)
    {
        _rainSplashType = splashType;
        UpdateView();
    }

    protected override void OnCreated() => UpdateView();

    void UpdateView()
    {
        splashParticle.Style = _rainSplashType == RainSplashType.Rain ? WeatherEffects.RainSplashes : WeatherEffects.SnowSplashes;
        waveParticle.Style = WeatherEffects.RainRings;
    }
}
