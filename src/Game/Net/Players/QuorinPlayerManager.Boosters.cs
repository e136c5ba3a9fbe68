namespace Quorin;

// The best booster aboard counts for everybody.
public partial class QuorinPlayerManager
{
    const int StrongestBooster = 5;
    const string MultiplierKey = "expBoostExpiredMult", EndKey = "expBoostExpired";

    /// <summary>The news came from here, so it need not be published again.</summary>
    bool ignoreOneExperienceMultiplayer;

    /// <summary>1 and 0 without a booster.</summary>
    public (int Multiplier, int End) BestBooster { get; private set; } = (1, 0);

    public void UpdateExpMultiplayerData()
    {
        if (ignoreOneExperienceMultiplayer || !Net.InRoom || ShopManager.Instance is not { } shop) return;

        var mine = Net.Me.Properties;
        if (mine.GetValueOrDefault(MultiplierKey) is int multiplier && multiplier == shop.ExpBoostMultiply
            && mine.GetValueOrDefault(EndKey) is int end && end == shop.ExpBoostExpired) return;

        Net.SetMyProperties(new Dictionary<string, object?> { [MultiplierKey] = shop.ExpBoostMultiply, [EndKey] = shop.ExpBoostExpired });
    }

    protected override void OnEnabled()
    {
        Instance = this;
        ShopManager.ExperienceMultiplayerChanged += UpdateExpMultiplayerData;
        Net.Joined += OnJoined;
        Net.MemberEntered += OnMember;
        Net.MemberLeft += OnMember;
        Net.MemberChanged += OnMemberChanged;
        Net.Closed += OnClosed;
    }

    protected override void OnDisabled()
    {
        ShopManager.ExperienceMultiplayerChanged -= UpdateExpMultiplayerData;
        Net.Joined -= OnJoined;
        Net.MemberEntered -= OnMember;
        Net.MemberLeft -= OnMember;
        Net.MemberChanged -= OnMemberChanged;
        Net.Closed -= OnClosed;
    }

    void OnJoined()
    {
        UpdateExpMultiplayerData();
        Recompute();
    }

    void OnMember(NetMember member) => Recompute();
    void OnClosed(string cause) => Recompute();

    void OnMemberChanged(NetMember member, IReadOnlyDictionary<string, object?> changes)
    {
        if (changes.ContainsKey(MultiplierKey) || changes.ContainsKey(EndKey)) Recompute();
    }

    void Recompute()
    {
        BestBooster = Net.Members
            .Select(static member => (Multiplier: member.Properties.GetValueOrDefault(MultiplierKey) as int? ?? 1, End: member.Properties.GetValueOrDefault(EndKey) as int? ?? 0))
            // A stronger one that has run out, or that no shop sells, must not stand before the others.
            .Where(static booster => booster.End > MyUtils.UnixTime && booster.Multiplier <= StrongestBooster)
            .Append((1, 0))
            .Max();
        ignoreOneExperienceMultiplayer = true;
        ShopManager.OnExperienceMultiplayerChanged();
        ignoreOneExperienceMultiplayer = false;
    }
}
