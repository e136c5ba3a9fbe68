namespace Quorin;

/// <summary>Waits for a task without holding up the game.</summary>
public sealed class Example3 : Component
{
    protected override void OnStarted()
    {
        var task = Count();
        After(0, Look);

        void Look()
        {
            if (task.IsCompleted) Log.Info($"{task.Result}");
            else After(0.05f, Look);
        }
    }

    static async Task<int> Count()
    {
        await Task.Delay(200).ConfigureAwait(false);
        return 55;
    }
}
