namespace Quorin.Engine;

/// <summary>Counts how many steps of a fixed rate are due, for motion whose constants are per step.</summary>
public sealed class FixedRate(float perSecond)
{
    double done = Time.ExactNow;

    public int Steps()
    {
        var due = (int)((Time.ExactNow - done) * perSecond + 1e-6);
        done += due / (double)perSecond;
        return due;
    }
}
