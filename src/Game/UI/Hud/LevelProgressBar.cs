namespace Quorin.UI;

/// <summary>How far the player is on the way to the next level, and how long a booster lasts.</summary>
public sealed class LevelProgressBar : Component
{
    const float CaptionEvery = 0.2f;

    static readonly (int Seconds, string Key)[] units =
    [
        (86400, "LevelProgressBar/LeftBonus/Days"), (3600, "LevelProgressBar/LeftBonus/Hours"),
        (60, "LevelProgressBar/LeftBonus/Minutes"), (1, "LevelProgressBar/LeftBonus/Seconds"),
    ];

    public Animator? animator;
    public Slider? levelSlider;
    public Label levelText = null!;

    int expMultiplayer = 1, expExpiredTimestamp;
    float delay;

    protected override void OnStarted()
    {
        ReadBooster();
        ShopManager.ExperienceMultiplayerChanged += ReadBooster;
    }

    protected override void OnDestroyed() => ShopManager.ExperienceMultiplayerChanged -= ReadBooster;

    protected override void OnFrame()
    {
        delay -= Time.Delta;
        if (delay > 0 || Player.Instance is not { } player) return;

        delay = CaptionEvery;
        levelText.Text = Caption(player.Stats.GetPlayerLevel());
    }

    string Caption(int level)
    {
        var caption = Texts.Get("LevelProgressBar.Title", level);
        if (level >= CharacterStats.MAX_LEVEL) caption += " " + Texts.Get("LevelProgressBar/MaxLevel");
        if (expMultiplayer <= 1) return caption;

        var left = expExpiredTimestamp - DateTimeExtension.UnixTimestamp;
        if (left >= 1) return caption + " " + BoosterText(left);

        expMultiplayer = 1;
        ShopManager.Instance.CheckBoosterTime();
        return caption;
    }

    string BoosterText(int left)
    {
        var (seconds, key) = Array.Find(units, unit => left >= unit.Seconds);
        return Texts.Get(key, expMultiplayer, left / seconds);
    }

    void ReadBooster()
    {
        if (ShopManager.Instance is { } shop) (expMultiplayer, expExpiredTimestamp) = (shop.GetExpMultiplayer(), shop.GetExpBoostExpired());
    }
}
