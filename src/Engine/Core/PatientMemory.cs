using System.Runtime;

namespace Quorin.Engine;

/// <summary>For work that makes thousands of objects which stay. Collecting in between would free nothing, only carry them about.</summary>
public static class PatientMemory
{
    const long WorthIt = 8_000_000, Most = 80_000_000;

    /// <param name="bytes">What the work will take, roughly.</param>
    public static void Run(Action work, long bytes)
    {
        var isPatient = bytes > WorthIt && GCSettings.LatencyMode != GCLatencyMode.NoGCRegion
            && GC.TryStartNoGCRegion(Math.Min(bytes, Most), disallowFullBlockingGC: true);
        try
        {
            work();
        }
        finally
        {
            if (isPatient) End();
        }
    }

    static void End()
    {
        try
        {
            GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // The work took more than was set aside, and collecting has begun again by itself.
        }
    }
}
