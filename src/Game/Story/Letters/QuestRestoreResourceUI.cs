using ResourcesRestore = Quorin.Interaction.QuestResourceInteractionObject.ResourcesRestore;

namespace Quorin.UI.Windows.Quest;

/// <summary>An item that is needed for a repair, with the number that players have brought and the number needed.</summary>
public sealed class QuestRestoreResourceUI : Component
{
    public void UpdateView(ResourcesRestore restoreResources)
    {
        Object.Clear(immediate: true);
        Get<Element>()!.Need(restoreResources.ItemType, restoreResources.count, restoreResources.totalCount);
    }
}
