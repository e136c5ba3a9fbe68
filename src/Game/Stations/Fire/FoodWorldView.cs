namespace Quorin.Building;

/// <summary>Shows what lies on a fire.</summary>
public sealed class FoodWorldView : Component
{
    [Wired] public MeshRenderer look = null!;

    public void Show(ItemType food)
    {
        Object.Active = food != ItemType.None;
        if (Object.Active) look.Mesh = FoodLooks.Get(food);
    }

    /// <summary>Nobody lays down two fish alike.</summary>
    public void SetRandomRotation() => Object.LocalAngles = new(0, Random.Shared.Below(360), 0);
}
