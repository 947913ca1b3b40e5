namespace Game;

/// <summary>One bone that can fall by itself.</summary>
public class ObjectBone : Component
{
    public event Action? OnCollision;

    public Body? MainRigidbody => Get<Body>();
    public Collider? MainCollider => Get<Collider>();

    protected void RaiseCollision() => OnCollision?.Invoke();
}
