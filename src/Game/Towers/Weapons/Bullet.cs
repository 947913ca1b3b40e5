namespace Game;

public class Bullet : BaseBullet
{
    /// <summary>Newtons for one step.</summary>
    public float force;

    /// <summary>Push on each one whom its explosion reaches.</summary>
    public float explosionForce;

    public override float BulletForwardSpeed => force * Clock.PhysicsStep;
}
