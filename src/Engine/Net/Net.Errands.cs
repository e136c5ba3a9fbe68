namespace Quorin.Engine;

// Friends may be in another region, and each region has a service of its own.
public static partial class Net
{
    static readonly List<NetErrand> errands = [];

    static string HomeRegion => Region.Length > 0 ? Region : MailboxRegion;

    /// <summary>Regions that another service than the present one answers for, each service once.</summary>
    public static IReadOnlyList<string> OtherRegions => Regions.Except(HomeRegion);

    static bool IsElsewhere(string region) => region.Length > 0 && region != HomeRegion && OtherRegions.Contains(region);

    /// <summary>A service knows one such line a user, so errands to one region wait for each other.</summary>
    static void TendErrands()
    {
        foreach (var errand in errands.DistinctBy(static errand => errand.Region).ToArray())
        {
            if (errand.Tend()) continue;

            errands.Remove(errand);
            errand.Close();
            Guard(errand.Answer);
        }
    }

    static void DropErrands()
    {
        errands.ForEach(static errand => errand.Close());
        errands.Clear();
    }
}
