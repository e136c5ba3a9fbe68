using Quorin.Engine;

namespace Quorin.Desktop;

/// <summary>Tells the game afterwards that the whole process stood still: the machine slept, or somebody stopped it.</summary>
sealed class SleepWatch
{
    static readonly TimeSpan longestHitch = TimeSpan.FromSeconds(30);

    // Clocks that only count running time do not see a sleeping machine.
    DateTime lastFrame = DateTime.UtcNow;

    public void Notice()
    {
        var now = DateTime.UtcNow;
        if (now - lastFrame > longestHitch)
        {
            GameLoop.Suspend(true);
            GameLoop.Suspend(false);
        }
        lastFrame = now;
    }
}
