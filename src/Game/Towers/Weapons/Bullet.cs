namespace Game;

public class Bullet : BaseBullet
{
    public Body rigidbody = null!;

    /// <summary>Newtons for one step.</summary>
    public float force;

    /// <summary>Push on each one whom its explosion reaches.</summary>
    public float explosionForce;

    public override float BulletForwardSpeed => force * Clock.PhysicsStep;
    public Body Body => rigidbody;
    public bool IsWithOwner { get; set; } = true;

    public void Initialize(BaseUnit? shooter, bool isCritical, bool isNeedHaptic) { }

    public void SetOwner(BaseUnit? owner) { }

    public void SetDamage(float damage) { }

    public void DestroyBullet(float delay) { }
}
