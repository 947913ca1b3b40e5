namespace Game.Tests;

public class AllocationTests
{
    /// <summary>From the trigger to the damage.</summary>
    [Fact]
    public void ShotsCostNoMemory()
    {
        var shell = Range.Shot("Shell", static () => new Bullet { force = 1000, shouldExplode = true, explosionRadius = 2, explosionLayerMask = LayerMask.Foes });
        var grenade = new Template<Grenade>("Tests/Grenade", static () => new Node
        {
            Components = { new Body(), new Grenade { flyTime = 0.5f, explosionRadius = 2, explosionLayerMask = LayerMask.Foes } },
        });
        foreach (var weapon in new BaseBulletController[]
        {
            new BulletController { bulletPrefab = Range.Bullet, bulletsCount = 5, scatterAngle = 20 },
            new BulletController { bulletPrefab = shell, delayForShot = 0.1f },
            new TeslaBulletController { bulletPrefab = Range.Bullet, chainsCount = 2, delayToFire = 0.05f, checkNextUnitRadius = 3, percentOfDamageInChain = 0.5f },
            new GrenadeController { grenadePrefab = grenade },
            new FlameController
            {
                flameOffset = new Vector3(0, 0, 2.5f), flameSize = new Vector3(1.6f, 1.5f, 4.5f), flameMask = LayerMask.Foes, maxActiveTime = 0.5f, delayForDamage = 0.25f,
            },
            new AreaMeleeBulletController { damageDelay = 0.1f, radius = 5, attackMask = LayerMask.Foes },
        })
        {
            var range = new Range(weapon);
            var targets = new[] { Range.Target(0, 3, 1e6f), Range.Target(1, 3, 1e6f), Range.Target(-1, 4, 1e6f) };
            void Shoot(int times)
            {
                for (var shot = 0; shot < times; shot++)
                {
                    range.Fire(targets[0]);
                    Field.Run(0.3f);
                }
            }
            Shoot(40);
            var before = GC.GetAllocatedBytesForCurrentThread();
            Shoot(20);
            Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < 100, $"{weapon.GetType().Name} costs {GC.GetAllocatedBytesForCurrentThread() - before} bytes");
            Assert.True(Range.Lost(targets[0]) > 0);
        }
    }
}
