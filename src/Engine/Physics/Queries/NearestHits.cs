namespace Quorin.Engine;

/// <summary>Sorts hits into the caller's buffer. When it is full, only nearer ones still count.</summary>
ref struct NearestHits(Span<RayHit> places, float length)
{
    readonly Span<RayHit> places = places;

    public int Count { get; private set; }

    /// <summary>How far it is still worth looking.</summary>
    public float Reach { get; private set; } = places.Length == 0 ? -1 : length;

    public void Add(in RayHit hit)
    {
        var at = Count;
        while (at > 0 && IsBefore(hit, places[at - 1])) at--;
        if (at == places.Length) return;

        Count = Math.Min(Count + 1, places.Length);
        for (var i = Count - 1; i > at; i--) places[i] = places[i - 1];
        places[at] = hit;
        if (Count == places.Length) Reach = places[^1].Distance;
    }

    static bool IsBefore(in RayHit a, in RayHit b) =>
        a.Distance < b.Distance || a.Distance == b.Distance && a.Object.Id < b.Object.Id;
}
