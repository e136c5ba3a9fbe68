namespace Quorin.UI;

/// <summary>The trading raft is on its way.</summary>
public sealed class TradeRaftIndicator : BaseIndicatorUI
{
    static readonly ParameterId Step2 = "Step2";

    public Label timerText = null!;

    public void UpdateTime(float seconds) => timerText.Text = $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";
    public void SetVisibleTimer(bool visible) => timerText.Object.Active = visible;
    public void StartStep2() => animator?.Fire(Step2);
}
