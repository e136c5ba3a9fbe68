namespace Quorin.Tests;

public sealed class PoolTests : EngineTest
{
    sealed class Piece : Component, IPooled
    {
        public int Taken, Returned, Health = 100;
        public SceneObject? Rope;

        protected override void OnCreated() => Rope = new SceneObject("Rope", Object);
        public void OnTaken() => Taken++;
        public void OnReturned() => Returned++;
    }

    public PoolTests()
    {
        Pool.Define(new Template("Wall", root => root.Add<Piece>()));
        Pool.Define(new Template("Arrow", root => root.Add<Piece>()));
    }

    static SceneObject Take(string name, Vector3 at = default, SceneObject? parent = null) => Pool.Take(name, at, Quaternion.Identity, parent)!;

    [Fact]
    public void AnObjectIsReusedWithItsFieldsAndItsOwnParts()
    {
        var wall = Take("Wall");
        wall.Get<Piece>()!.Health = 5;
        wall.LocalScale = Vector3.Zero;
        Pool.Return(wall);
        Pool.Return(wall);
        Assert.False(wall.ActiveInScene);

        var again = Take("Wall", Vector3.UnitZ);
        Assert.Same(wall, again);
        Assert.Same(Scene.Active, again.Scene);
        Assert.Null(again.Parent);
        Assert.Equal((Vector3.UnitZ, Vector3.One), (again.Position, again.LocalScale));

        var piece = again.Get<Piece>()!;
        Assert.Equal((5, 2, 1), (piece.Health, piece.Taken, piece.Returned));
        Assert.Same(again, piece.Rope!.Parent);
        Assert.NotSame(wall, Take("Wall"));
        Assert.Null(Pool.Take("nothing", default, Quaternion.Identity));
    }

    [Fact]
    public void GuestsStayUntilTheNextTakeAndNoneIsDestroyed()
    {
        var wall = Take("Wall", new Vector3(1, 2, 3));
        var arrow = Take("Arrow", new Vector3(1, 2, 4), wall);
        var camera = new SceneObject("Camera");
        camera.SetParent(wall);

        Pool.Return(wall);
        Assert.Equal(new Vector3(1, 2, 4), arrow.Position);
        Assert.Same(wall, arrow.Parent);
        Assert.False(arrow.ActiveInScene);
        Assert.Equal(0, arrow.Get<Piece>()!.Returned);

        Take("Wall");
        Assert.Equal(1, arrow.Get<Piece>()!.Returned);
        Assert.True(arrow.IsWithin(Pool.Container));
        Assert.True(camera.IsAlive());
        Assert.Null(camera.Parent);
        Assert.False(camera.Active);
    }

    [Fact]
    public void WhatDiesWithItsSceneIsForgotten()
    {
        Scene.Define("Island", () => { });
        var taken = Take("Wall");
        var resting = Take("Wall");
        Pool.Return(resting);
        Scene.Load("Island");
        Frames(1);

        Assert.True(taken == null);
        Assert.Same(resting, Take("Wall"));
        Assert.True(Take("Wall").IsAlive());

        Pool.ReturnAll();
        Pool.ReturnAll();
        Assert.Equal(2, Pool.Container.AllInChildren<Piece>(inactive: true).Count);
        Assert.Empty(Logged);
    }

    [Fact]
    public void ItIsReadyWhenAllPreparedObjectsStand()
    {
        Pool.Define(new Template("Crate", root => root.Add<Piece>()), prepared: 60);
        Assert.False(Pool.Ready);
        Frames(5);
        Assert.True(Pool.Ready);
        Assert.Equal(60, Pool.Container.AllInChildren<Piece>(inactive: true).Count);
    }
}
