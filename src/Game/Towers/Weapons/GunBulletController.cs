namespace Game;

/// <summary>Several muzzles that fire in turn.</summary>
public class GunBulletController : BulletController
{
    public List<Node> bulletPoints = [];
    public float delayBetweenBullets;

    public bool IsInAttack => false;

    public void ForceFire(float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) { }

    public void StopAttack() { }

    public void ForceStopAttack() { }
}
