namespace Game;

/// <summary>Whatever a weapon sends through the world.</summary>
public abstract class BaseBullet : Component
{
    /// <summary>Metres per second when it leaves the weapon.</summary>
    public abstract float BulletForwardSpeed { get; }
}
