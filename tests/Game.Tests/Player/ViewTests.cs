namespace Quorin.Tests;

public sealed class ViewTests
{
    [Fact]
    public void HeldThingsMoveToTheBodyAndBackToWhereTheyWere()
    {
        using var game = Playthrough.NewRaft();
        var player = game.Player;
        SceneObject[] things = [player.hook.Object, player.hammer.Object, player.spear.Object, player.cupWater.Object, player.hook.ropePosZ];
        var places = Places();
        for (var round = 0; round < 2; round++)
        {
            Switch();
            var body = player.CurrentCustomizationPlayer!.Object;
            Assert.All(things, thing => Assert.True(thing.IsWithin(body) && thing.Layer == Layers.Default));
            Assert.Equal(player.hook.Object.Parent, player.hook.hand);

            Switch();
            Assert.Equal(places, Places());
            Assert.All(things, thing => Assert.Equal(Layers.FirstPerson, thing.Layer));
        }
        Assert.Empty(game.Problems);

        TransformLocalView[] Places() => [.. things.Select(static thing => (TransformLocalView)thing)];

        void Switch()
        {
            player.cameraControll.ChangeCamera();
            game.Run(1);
        }
    }

    [Fact]
    public void TheBodyBowsWithTheView()
    {
        using var game = Playthrough.NewRaft();
        var spine = game.Player.CurrentCustomizationPlayer!.Object.InChildren<ThirdPersonBoneSpineRotator>()!;
        game.Player.cameraControll.rotateX.LocalAngles = new(60, 0, 0);
        game.Player.cameraControll.mouseLook.SaveLocalRotationValues();
        game.Frames(2);
        Assert.Equal(spine.AngleLimit, spine.Object.LocalAngles.X, 1f);
    }
}
