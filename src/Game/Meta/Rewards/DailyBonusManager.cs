namespace Quorin;

/// <summary>The gift of the day.</summary>
public class DailyBonusManager : SavableSingleton<DailyBonusManager>
{
    public void Init(TimeAnswer response) => initialized = true;

    /// <summary>Shows the gift if one is due, and goes on afterwards.</summary>
    public void TryOpenWindow(Action? next) => next?.Invoke();

    public void CheckWriteLastExitGameTime() { }
}
