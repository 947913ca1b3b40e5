namespace Game;

public class Boomerang : BaseBullet
{
    /// <summary>Metres a second.</summary>
    public float startSpeed;

    public override float BulletForwardSpeed => startSpeed;
}
