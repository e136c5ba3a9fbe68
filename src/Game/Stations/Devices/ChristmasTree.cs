using Newtonsoft.Json;

namespace Quorin;

public sealed class ChristmasTree : Component, IStation<SBIChristmasTree>
{
    public PresentChristmasData[] presents = [];
    public int toyCapacity;

    public void Reset() => Load(new());

    public void Load(SBIChristmasTree record)
    {
        for (var i = 0; i < presents.Length; i++) presents[i].Take(record.presents?.ElementAtOrDefault(i) ?? new());
        toyCapacity = record.toyCapacity;
    }

    // A new record follows the tree until the tree first says that it changed.
    public void Save(SBIChristmasTree record)
    {
        record.presents = record.presents is null ? presents : Saved.Keep([.. presents.Select(present => present.Copy())], record.presents);
        record.toyCapacity = toyCapacity;
    }

    /// <summary>One place for a present under the tree.</summary>
    public sealed class PresentChristmasData
    {
        [JsonIgnore] public Component? obj;
        public bool spawned, isTakeShellPearl;

        /// <summary>Seconds counted towards its appearance.</summary>
        public float innerTimer;
        public List<SlotModel_t>? genItems;

        public void Take(PresentChristmasData other)
        {
            spawned = other.spawned;
            isTakeShellPearl = other.isTakeShellPearl;
            innerTimer = other.innerTimer;
            genItems = other.genItems;
        }

        public PresentChristmasData Copy()
        {
            var copy = new PresentChristmasData();
            copy.Take(this);
            return copy;
        }
    }
}
