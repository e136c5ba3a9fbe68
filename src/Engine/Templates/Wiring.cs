using System.Collections.Concurrent;
using System.Reflection;

namespace Quorin.Engine;

/// <summary>Fills the <see cref="WiredAttribute"/> members of a fresh tree.</summary>
static class Wiring
{
    static readonly ConcurrentDictionary<Type, Slot[]> known = new();
    static readonly MethodInfo firstBelow = typeof(SceneObject).GetMethod(nameof(SceneObject.InChildren))!;

    public static void Connect(SceneObject branch)
    {
        foreach (var component in branch.Components)
            foreach (var slot in known.GetOrAdd(component.GetType(), FindSlots)) Fill(component, slot);
        foreach (var child in branch.Children) Connect(child);
    }

    static void Fill(Component component, Slot slot)
    {
        if (slot.Member.Read(component).IsAlive()) return;

        var place = slot.Path is null ? component.Object : component.Object.Child(slot.Path);
        var found = place is null || slot.Member.Type == typeof(SceneObject) ? place : slot.FirstBelow.Invoke(place, [true]);
        if (found is null) throw new InvalidOperationException($"{component} has nothing to wire to {slot.Member.Name} at \"{slot.Path}\".");

        slot.Member.Write(component, found);
    }

    static Slot[] FindSlots(Type type) =>
    [
        .. from member in ComponentMember.AllOf(type)
           let wired = member.Attribute<WiredAttribute>()
           where wired is not null
           select new Slot(member, wired.Path, firstBelow.MakeGenericMethod(member.Type)),
    ];

    sealed record Slot(ComponentMember Member, string? Path, MethodInfo FirstBelow);
}
