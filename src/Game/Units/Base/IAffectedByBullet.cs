namespace Game;

public interface IAffectedByBullet
{
    void BulletCollided(BaseUnit? owner, float damage, bool isCritical);

    /// <param name="direction">of the push under the second balance; zero for away from the explosion</param>
    void Explode(float explosionForce, Vector3 direction, Vector3 explosivePosition, float explosiveRadius, bool isHeavyComponentAvailable);
}
