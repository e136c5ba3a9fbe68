namespace Quorin;

/// <summary>Marks where a walker wants to go.</summary>
public sealed class GizmoAIPos : Component
{
    NavigationAgent _agent = null!;

    protected override void OnCreated() => _agent = Get<NavigationAgent>()!;
    protected override void OnFrame() => DebugDraw.Sphere(_agent.Destination, 0.2f, Colour.Hex("00FF00"));
}
