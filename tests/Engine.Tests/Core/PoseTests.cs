namespace Quorin.Tests;

public sealed class PoseTests : EngineTest
{
    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual}, not {expected}");

    [Fact]
    public void YawTurnsForwardToTheRightAndPitchLooksDown()
    {
        var o = new SceneObject("o") { Angles = new Vector3(0, 90, 0) };
        Near(Vector3.UnitX, o.Forward);
        o.Angles = new Vector3(90, 0, 0);
        Near(-Vector3.UnitY, o.Forward);
        o.Forward = Vector3.Zero;
        Near(-Vector3.UnitY, o.Forward);
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(350, 200, 359)]
    [InlineData(90, 45, 0)]
    [InlineData(270, 45, 0)]
    public void AnglesSurviveTheRoundTrip(float pitch, float yaw, float roll)
    {
        var turned = Rotations.FromAngles(pitch, yaw, roll);
        var again = Rotations.FromAngles(Rotations.ToAngles(turned));
        Assert.True(MathF.Abs(Quaternion.Dot(turned, again)) > 0.9999f);
    }

    [Fact]
    public void ChildrenFollowAndKeepTheirPoseWhenTheyChangeParents()
    {
        var raft = new SceneObject("raft") { Position = new Vector3(1, 0, 0), Angles = new Vector3(0, 90, 0) };
        var chest = new SceneObject("chest", raft) { LocalPosition = new Vector3(0, 0, 2) };
        Near(new Vector3(3, 0, 0), chest.Position);

        raft.Position = new Vector3(0, 5, 0);
        Near(new Vector3(2, 5, 0), chest.Position);

        chest.SetParent(null);
        Near(new Vector3(2, 5, 0), chest.Position);
        chest.SetParent(raft, keepWorldPose: false);
        chest.LocalPosition = new Vector3(0, 0, 2);
        Near(new Vector3(2, 5, 0), chest.Position);
    }
}
