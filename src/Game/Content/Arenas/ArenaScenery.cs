namespace Quorin;

/// <summary>The hour of an arena, and what is no piece of a raft.</summary>
static class ArenaScenery
{
    public static void Build(PvPArenaData arena, SceneObject parent)
    {
        if (arena.Plan is not { } plan) return;

        parent.SetPose(Vector3.Zero, Rotations.FromAngles(PhantomManager.defaultFloorRotation));
        foreach (var thing in plan.Raft.Dressings)
        {
            var at = plan.Raft.Place(thing.Column, thing.Row, thing.Storey);
            RaftScenery.Put(thing.Model, parent, at.X, at.Y + RaftPlan.Deck + thing.Up, at.Z, thing.Yaw, thing.Variant).LocalScale = new(thing.Size);
        }
        if (WeatherManager.Instance is { } weather) (weather.cycle, weather.cloudiness) = (plan.Hour, plan.Cloudiness);
        RaftCommands.Light();
    }
}
