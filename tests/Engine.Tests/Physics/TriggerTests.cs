namespace Quorin.Tests;

public sealed class TriggerTests : PhysicsTest
{
    readonly SceneObject zone;
    readonly Diary diary;

    public TriggerTests()
    {
        zone = Box("zone", Vector3.Zero, new Vector3(2), trigger: true);
        diary = zone.Add<Diary>();
    }

    static SceneObject Visitor(Vector3 at, bool trigger = false)
    {
        var visitor = Box("visitor", at, new Vector3(0.2f), trigger: trigger);
        visitor.Add<Body>().IsKinematic = true;
        return visitor;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WalkingAndTeleportingIsReportedToBothSides(bool trigger)
    {
        var visitor = Visitor(new Vector3(5, 0, 0), trigger);
        var own = visitor.Add<Diary>();
        Steps(2);
        visitor.Position = Vector3.Zero;
        Steps(3);
        visitor.Position = new Vector3(0, 500, 0);
        Steps(2);
        Assert.Equal(["enter visitor", "exit visitor"], diary.Lines);
        Assert.Equal(["enter zone", "exit zone"], own.Lines);
        Assert.Equal(2, diary.Stays);
    }

    [Fact]
    public void WhatStandsStillByNatureEntersNothing()
    {
        Box("stone", Vector3.Zero, Vector3.One);
        Steps(2);
        Assert.Empty(diary.Lines);
        zone.Add<Body>().IsKinematic = true;
        Steps(1);
        Assert.Equal(["enter stone"], diary.Lines);
    }

    [Fact]
    public void NewListenersAndNewLayersCountAtOnce()
    {
        var deaf = Box("deaf", new Vector3(9, 0, 0), new Vector3(2), trigger: true);
        var visitor = Visitor(deaf.Position);
        Steps(2);
        var late = deaf.Add<Diary>();
        Steps(1);
        Assert.Equal(["enter visitor"], late.Lines);

        Physics.SetCollides(20, 21, false);
        (deaf.Layer, visitor.Layer) = (20, 21);
        Steps(1);
        Assert.Equal(["enter visitor", "exit visitor"], late.Lines);
        visitor.Layer = 22;
        Steps(1);
        Assert.Equal(3, late.Lines.Count);
        Physics.SetCollides(20, 21, true);
    }

    [Fact]
    public void NothingDisabledOrDestroyedLeavesButWhoComesBackEntersAgain()
    {
        var visitor = Visitor(Vector3.Zero);
        Steps(2);
        visitor.Active = false;
        visitor.Active = true;
        Steps(2);
        visitor.Active = false;
        Steps(2);
        Assert.Equal(["enter visitor", "enter visitor"], diary.Lines);
        visitor.Active = true;
        Steps(1);
        LiveObject.DestroyNow(visitor);
        Steps(2);
        Assert.Equal(3, diary.Lines.Count);
    }

    [Fact]
    public void TheBodyHearsOfItsParts()
    {
        var animal = new SceneObject("animal") { Position = new Vector3(0, 0, 5) };
        animal.Add<Body>().IsKinematic = true;
        var own = animal.Add<Diary>();
        Box("paw", new Vector3(0, 0, 1), new Vector3(0.2f), animal);
        Steps(2);
        Assert.Equal(["enter paw"], diary.Lines);
        Assert.Equal(["enter zone"], own.Lines);
    }

    [Fact]
    public void ATouchIsToldOnceToBoth()
    {
        var deck = Box("deck", new Vector3(9, 0, 0), Vector3.One).Add<Diary>();
        var crate = Box("crate", new Vector3(9, 1.2f, 0), new Vector3(0.5f));
        crate.Add<Body>();
        var own = crate.Add<Diary>();
        Steps(100);
        Assert.Equal(["touch crate"], deck.Lines);
        Assert.Equal(["touch deck"], own.Lines);
    }
}
