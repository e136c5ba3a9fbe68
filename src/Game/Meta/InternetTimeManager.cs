using System.Collections;

namespace Quorin;

/// <summary>Knows the date even when the machine's clock was put forward.</summary>
public class InternetTimeManager : SimpleSingleton<InternetTimeManager>
{
    public IEnumerator SyncTime(bool checkOnline, Action<TimeAnswer> onCompleteAction)
    {
        if (!checkOnline)
        {
            onCompleteAction(new(DateTime.Now));
            yield break;
        }

        TimeAnswer? answer = null;
        Platform.InternetTime.Ask(given => answer = given);
        yield return Wait.Until(() => answer is not null);
        onCompleteAction(answer!);
    }
}
