namespace Quorin.Tests;

public sealed class QueryTests : PhysicsTest
{
    readonly RayHit[] hits = new RayHit[8];

    static string Seen(Vector3 from, Vector3 direction, float length = 100) =>
        Physics.Ray(from, direction, length, LayerMask.All, out var hit) ? hit.Tag : "";

    [Fact]
    public void ARaySeesWhatMovedInTheLineBefore()
    {
        var tile = Box("tile", Vector3.Zero, new Vector3(2, 0.2f, 2));
        var chest = Box("chest", new Vector3(0, 1, 0), Vector3.One, tile);
        Assert.Equal("chest", Seen(new Vector3(0, 5, 0), Down));

        chest.LocalPosition = new Vector3(50, 1, 0);
        Assert.Equal("tile", Seen(new Vector3(0, 5, 0), Down));
        Assert.Equal("chest", Seen(new Vector3(50, 5, 0), Down));

        tile.Position = new Vector3(0, 0, 30);
        Assert.Equal("", Seen(new Vector3(0, 5, 0), Down));
        tile.Angles = new Vector3(0, 90, 0);
        Assert.Equal("chest", Seen(new Vector3(0, 5, 30 - 50), Down));

        chest.SetParent(null);
        tile.Position = Vector3.Zero;
        Assert.Equal("chest", Seen(new Vector3(0, 5, 30 - 50), Down));
        chest.LocalScale = new Vector3(10, 1, 1);
        Assert.Equal("chest", Seen(new Vector3(0, 5, 30 - 54), Down));
    }

    [Fact]
    public void WhatIsSwitchedOffOrMaskedIsNotHit()
    {
        var tile = Box("tile", Vector3.Zero, Vector3.One, layer: 3);
        var chest = Box("chest", new Vector3(0, 2, 0), Vector3.One, tile, layer: 4);
        var from = new Vector3(0, 9, 0);

        Assert.True(Physics.Ray(from, Down, 20, ~LayerMask.Of(4), out var hit));
        Assert.Equal("tile", hit.Tag);
        chest.Get<BoxCollider>()!.Enabled = false;
        Assert.Equal("tile", Seen(from, Down));
        chest.Get<BoxCollider>()!.Enabled = true;
        Assert.Equal("chest", Seen(from, Down));
        tile.Active = false;
        Assert.Equal("", Seen(from, Down));
        tile.Active = true;
        Assert.Equal("chest", Seen(from, Down));
        LiveObject.DestroyNow(chest);
        Assert.Equal("tile", Seen(from, Down));
    }

    [Fact]
    public void HitsComeSortedAndAFullBufferKeepsTheNearest()
    {
        foreach (var place in (int[])[7, 3, 9, 1, 5]) Box($"{place}", new Vector3(0, 0, place), new Vector3(0.5f), trigger: place == 3);
        var twin = Box("5 again", new Vector3(0, 0, 5), new Vector3(0.5f));

        var count = Physics.Rays(Vector3.Zero, Vector3.UnitZ, 100, LayerMask.All, hits);
        Assert.Equal(["1", "3", "5", "5 again", "7", "9"], hits.Take(count).Select(h => h.Tag));
        Assert.Equal(0.75f, hits[0].Distance, 0.001f);
        Near(-Vector3.UnitZ, hits[0].Normal);

        Assert.Equal(3, Physics.Rays(Vector3.Zero, Vector3.UnitZ, 100, LayerMask.All, hits.AsSpan(0, 3)));
        Assert.Equal(["1", "3", "5"], hits.Take(3).Select(h => h.Tag));
        Assert.Equal(2, Physics.Rays(Vector3.Zero, Vector3.UnitZ, 4, LayerMask.All, hits));
        Assert.NotNull(twin);
    }

    [Fact]
    public void CastsMeetSurfacesAndPassWhatTheyStartIn()
    {
        Box("around", Vector3.Zero, new Vector3(3));
        Box("wall", new Vector3(0, 0, 5), new Vector3(4, 4, 1)).Angles = new Vector3(0, 30, 0);
        var ball = new SceneObject("ball") { Tag = "ball", Position = new Vector3(2, 0, 3) };
        ball.Add(new SphereCollider { Radius = 0.5f });

        Assert.Equal("wall", Seen(Vector3.Zero, Vector3.UnitZ));
        Assert.True(Physics.SphereCast(Vector3.Zero, 0.4f, Vector3.UnitZ, 20, LayerMask.All, out var hit));
        Assert.Equal("wall", hit.Tag);
        Near(Vector3.Transform(-Vector3.UnitZ, Rotations.FromAngles(0, 30, 0)), hit.Normal, 0.01f);
        Assert.Equal((5 - 0.9f / MathF.Cos(MathF.PI / 6)), hit.Distance, 0.01f);

        Assert.True(Physics.SphereCast(Vector3.Zero, 1.6f, Vector3.UnitZ, 20, LayerMask.All, out hit));
        Assert.Equal("ball", hit.Tag);
        Near(Vector3.Normalize(hit.Point - ball.Position), hit.Normal, 0.01f);

        var count = Physics.BoxCast(Vector3.Zero, new Vector3(1.6f, 0.1f, 0.1f), Quaternion.Identity, Vector3.UnitZ, 20, LayerMask.All, hits);
        Assert.Equal(["ball", "wall"], hits.Take(count).Select(h => h.Tag));
        count = Physics.BoxCast(Vector3.Zero, new Vector3(0.1f, 0.1f, 5), Quaternion.Identity, Vector3.UnitZ, 0, LayerMask.All, hits);
        Assert.Equal(["around", "wall"], hits.Take(count).Select(h => h.Tag));
    }

    [Fact]
    public void OverlapsFollowTheShapesAndNotTheirBounds()
    {
        var ball = new SceneObject("ball") { Position = new Vector3(10, 0, 0) };
        ball.Add(new SphereCollider { Radius = 1 });
        var post = new SceneObject("post") { Position = new Vector3(20, 0, 0), Angles = new Vector3(0, 0, 45) };
        post.Add(new CapsuleCollider { Radius = 0.2f, Height = 4 });
        var found = new Collider[4];

        Assert.Equal(1, Physics.OverlapSphere(new Vector3(11.4f, 0, 0), 0.5f, LayerMask.All, found));
        Assert.Equal(0, Physics.OverlapSphere(new Vector3(11.1f, 0, 1.1f), 0.5f, LayerMask.All, found));
        Assert.Equal(1, Physics.OverlapBox(new Vector3(18.9f, 1, 0), new Vector3(0.2f), Quaternion.Identity, LayerMask.All, found));
        Assert.Equal(0, Physics.OverlapBox(new Vector3(21, 1, 0), new Vector3(0.2f), Quaternion.Identity, LayerMask.All, found));
        Near(new Vector3(11, 0, 0), ball.Get<Collider>()!.ClosestPoint(new Vector3(15, 0, 0)));
        Assert.Equal(2, ball.Get<Collider>()!.Bounds.Size.X, 0.001f);
    }

    [Fact]
    public void MeshesAreHitFromOutsideAndTellTheirTextureCoordinate()
    {
        var ground = new SceneObject("ground") { Tag = "ground", Position = new Vector3(100, 2, 0), LocalScale = new Vector3(10) };
        ground.Add(new MeshCollider
        {
            Mesh = new CollisionMesh(
                [new(0, 0, 0), new(0, 0, 1), new(1, 0, 1), new(1, 0, 0)],
                [0, 1, 2, 0, 2, 3],
                [new(0, 0), new(0, 1), new(1, 1), new(1, 0)]),
        });

        Assert.True(Physics.Ray(new Vector3(107, 9, 3), Down, 20, LayerMask.All, out var hit));
        Near(new Vector3(107, 2, 3), hit.Point);
        Assert.True(Vector2.Distance(new Vector2(0.7f, 0.3f), hit.TextureCoordinate) < 0.001f);
        Assert.False(Physics.Ray(new Vector3(107, -9, 3), Vector3.UnitY, 20, LayerMask.All, out _));
        Assert.True(Physics.SphereCast(new Vector3(107, 9, 3), 0.5f, Down, 20, LayerMask.All, out hit));
        Assert.Equal(6.5f, hit.Distance, 0.001f);
        Near(new Vector3(103, 2, 3), ground.Get<Collider>()!.ClosestPoint(new Vector3(103, 7, 3)));
    }

    [Fact]
    public void QueriesLeaveNoGarbage()
    {
        for (var i = 0; i < 50; i++) Box("tile", new Vector3(i, 0, 0), Vector3.One);
        var found = new Collider[8];
        Ask();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Ask()
        {
            for (var i = 0; i < 50; i++)
            {
                Physics.Rays(new Vector3(i, 5, 0), Down, 10, LayerMask.All, hits);
                Physics.SphereCast(new Vector3(i, 5, 0), 0.2f, Down, 10, LayerMask.All, hits);
                Physics.OverlapSphere(new Vector3(i, 0, 0), 1, LayerMask.All, found);
            }
        }
    }
}
