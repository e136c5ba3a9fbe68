using ResourcesRestore = Quorin.Interaction.QuestResourceInteractionObject.ResourcesRestore;

namespace Quorin.UI.Windows.Quest;

/// <summary>One thing that is needed, and how much of it is there.</summary>
public sealed class QuestRestoreResourceUI : Component
{
    public void UpdateView(ResourcesRestore restoreResources)
    {
        Object.Clear(immediate: true);
        Get<Element>()!.Need(restoreResources.ItemType, restoreResources.count, restoreResources.totalCount);
    }
}
