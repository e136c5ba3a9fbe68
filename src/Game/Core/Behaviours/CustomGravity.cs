namespace Quorin;

/// <summary>Lets a body fall faster or slower than the others.</summary>
public sealed class CustomGravity : Component
{
    public static float globalGravity = -9.81f;

    public float gravityScale = 1;

    Body _rigidbody = null!;

    protected override void OnCreated()
    {
        _rigidbody = Get<Body>()!;
        _rigidbody.HasGravity = false;
    }

    protected override void OnPhysicsStep() => _rigidbody.AddVelocity(Vector3.UnitY * globalGravity * gravityScale * Time.Step);
}
