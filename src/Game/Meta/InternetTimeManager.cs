using System.Collections;

namespace Quorin;

/// <summary>Knows the date even when the machine's clock was put forward.</summary>
public class InternetTimeManager : SimpleSingleton<InternetTimeManager>
{
    public IEnumerator SyncTime(bool checkOnline, Action<TimeAnswer>? onCompleteAction)
    {
        TimeAnswer? answer = checkOnline ? null : new(DateTime.Now);
        if (checkOnline) Platform.InternetTime.Ask(given => answer = given);
        yield return Wait.Until(() => answer is not null);
        onCompleteAction?.Invoke(answer! with { Date = Calendar.Shift(answer.Date) });
    }
}
