namespace Quorin.UI;

/// <summary>The shark has an eye on the raft, or its teeth in it.</summary>
public sealed class SharkAttackIndicator : BaseIndicatorUI
{
    public enum StageType { None, YellowAlarm, RedAlarm }

    /// <summary>The shark sets it itself where nothing is to be shown.</summary>
    public StageType _alarmStage;

    public StageType AlarmStage
    {
        get => _alarmStage;
        set
        {
            _alarmStage = value;
            if (value == StageType.RedAlarm) PlayAttackingNow();
        }
    }

    public void PlayAttackingNow() => animator?.Play("Step2");
}
