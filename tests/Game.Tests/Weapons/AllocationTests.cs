namespace Game.Tests;

public class AllocationTests
{
    private static readonly Template<Bullet> shell = Range.Shot("Shell", static () => new Bullet
    {
        force = 1000, shouldExplode = true, explosionRadius = 2, explosionLayerMask = LayerMask.Foes,
    });

    private static readonly Template<Grenade> grenade = new("Tests/Grenade", static () => new Node
    {
        Components = { new Body(), new Grenade { flyTime = 0.5f, explosionRadius = 2, explosionLayerMask = LayerMask.Foes } },
    });

    private static readonly Func<BaseBulletController>[] weapons =
    [
        static () => new BulletController { bulletPrefab = Range.Bullet, bulletsCount = 5, scatterAngle = 20 },
        static () => new BulletController { bulletPrefab = shell, delayForShot = 0.1f },
        static () => new TeslaBulletController
        {
            bulletPrefab = Range.Bullet, chainsCount = 2, delayToFire = 0.05f, checkNextUnitRadius = 3, percentOfDamageInChain = 0.5f,
        },
        static () => new GrenadeController { grenadePrefab = grenade },
        static () => new FlameController
        {
            flameOffset = new Vector3(0, 0, 2.5f), flameSize = new Vector3(1.6f, 1.5f, 4.5f), flameMask = LayerMask.Foes,
            maxActiveTime = 0.5f, delayForDamage = 0.25f,
        },
        static () => new AreaMeleeBulletController { damageDelay = 0.1f, radius = 5, attackMask = LayerMask.Foes },
    ];

    [Fact]
    public void FromTheTriggerToTheDamageAShotCostsNoMemory()
    {
        foreach (var make in weapons)
        {
            var range = new Range(make());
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
            var bytes = Memory.CostOf(() => Shoot(20));
            Assert.True(bytes < 100, $"20 shots of {range.Weapon.GetType().Name} cost {bytes} bytes.");
            Assert.True(Range.Lost(targets[0]) > 0);
        }
    }
}
