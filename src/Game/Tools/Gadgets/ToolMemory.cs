namespace Quorin.Weapons;

/// <summary>What a tool remembers about itself, kept as text in the slot that holds it.</summary>
sealed class ToolMemory<T>(ItemType tool) where T : class, new()
{
    SlotModel? slot;

    public T Record { get; private set; } = new();

    /// <summary>False for a tool that remembers nothing yet. A text that cannot be read counts as none.</summary>
    public bool Load(SlotModel? from)
    {
        slot = from;
        var read = slot?.IsItemType(tool) == true ? Json.TryRead<T>(slot.data[0], $"What a {tool} remembered is lost") : null;
        Record = read ?? new();
        return read is not null;
    }

    /// <summary>The slot may hold something else by now.</summary>
    public void Save()
    {
        if (slot?.IsItemType(tool) == true) slot.data[0] = Json.Write(Record);
    }

    /// <summary>Only the tool itself is worn, whatever has been taken in hand since.</summary>
    public void Wear(ActiveItem hands)
    {
        if (slot?.IsItemType(tool) == true && slot == hands.slotModel) hands.DamageItem();
    }
}
