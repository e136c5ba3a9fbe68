namespace Quorin.Tests;

public class MapProbe(Xunit.Abstractions.ITestOutputHelper output)
{
    [Theory]
    [InlineData(PvPMode.DM)]
    [InlineData(PvPMode.TDM)]
    [InlineData(PvPMode.CTF)]
    [InlineData(PvPMode.FreeMode)]
    public void Draw(PvPMode mode)
    {
        using var game = Playthrough.NewRaft();
        SaveLoadManager.Instance.LoadArena(0, mode, matchIsRunning: false);
        game.Frames(3);
        ArenaGround.Build();
        var walker = new SceneObject("Walker").Add(new NavigationAgent());
        var plan = ArenaPlans.All[mode].Raft;
        var turn = Rotations.FromAngles(PhantomManager.defaultFloorRotation);
        walker.Object.Position = game.Ui.PvPSpawnObjectMenu.SpawnPoints[0].Object.Position - Vector3.UnitY;
        var lines = new List<string>();
        for (var row = -0.25f; row < 11.6f; row += 0.5f)
        {
            var line = "";
            for (var storey = 0; storey < 3; storey++)
            {
                for (var column = -0.25f; column < 11.6f; column += 0.5f)
                {
                    var at = Vector3.Transform(plan.Place(column, row, storey) + new Vector3(0, RaftPlan.Deck, 0), turn);
                    line += WalkableGround.Nearest(at, 0.3f) is not { } ground ? ' ' : walker.HasCompletePath(ground) ? '.' : 'x';
                }
                line += " | ";
            }
            lines.Add(line);
        }
        output.WriteLine(string.Join('\n', lines));
    }
}
