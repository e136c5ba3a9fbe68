namespace Quorin;

/// <summary>A click shoots an arrow at what is under the pointer.</summary>
public sealed class ArrowSpawnerTest : Component
{
    const float Speed = 20;

    public Template arrowTemplate = ProjectileTemplates.Of(ItemType.BowArrow_Level1);

    protected override void OnFrame()
    {
        if (!Input.Down(MouseButton.Left) || Camera.Main is not { } eye) return;

        var (from, way) = eye.ScreenToRay(Input.Pointer);
        BowArrow.Release(arrowTemplate, from, Player.Instance, way * Speed);
    }
}
