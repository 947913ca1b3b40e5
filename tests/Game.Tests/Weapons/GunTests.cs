namespace Game.Tests;

public class GunTests
{
    [Theory]
    [InlineData(1, 5, new float[] { 5 })]
    [InlineData(3, 30, new float[] { -15, 0, 15 })]
    [InlineData(4, 30, new float[] { -15, -5, 5, 15 })]
    public void BulletsSpreadEvenly(int bullets, float scatterAngle, float[] degrees)
    {
        var angles = new List<float>();
        var gun = new BulletController { bulletPrefab = Range.Bullet, bulletsCount = bullets, scatterAngle = scatterAngle };
        gun.OnBulletFired += bullet => angles.Add(MathF.Round(-CustomMath.YAngle(bullet.Node.Forward), 2));
        new Range(gun).Fire();
        Assert.Equal(degrees, angles);
    }

    [Fact]
    public void ADelayedShotDiesWithItsShooter()
    {
        var range = new Range(new BulletController { bulletPrefab = Range.Bullet, delayForShot = 0.3f });
        var target = Range.Target(0, 4);
        Assert.True(range.Fire());
        Field.Run(0.3f);
        Assert.Equal(0, Range.Lost(target));
        Field.Run(0.4f);
        Assert.Equal(100, Range.Lost(target));
        range.Fire();
        range.Shooter.KillInstant();
        Field.Run(1);
        Assert.Equal(100, Range.Lost(target));
    }

    [Fact]
    public void MuzzlesFireInTurnUntilTheFightIsOver()
    {
        var muzzles = Enumerable.Range(0, 4).Select(static _ => new Node()).ToList();
        var gun = new GunBulletController { bulletPrefab = Range.Bullet, bulletPoints = muzzles, delayBetweenBullets = 0.1f };
        var range = new Range(gun);
        muzzles.ForEach(gun.Node.Children.Add);
        var target = Range.Target(0, 2);
        range.Fire();
        Field.Run(0.25f);
        range.Shooter.IsInFight = false;
        Assert.False(gun.IsInAttack);
        Field.Run(1);
        Assert.Equal(200, Range.Lost(target));
        gun.ForceFire(100, range.Shooter, 20, false);
        range.Shooter.IsInFight = false;
        Field.Run(1);
        Assert.Equal(600, Range.Lost(target));
    }

    /// <summary>At the character's own target it fires along its barrels, which may lag behind.</summary>
    [Fact]
    public void MuzzlesAlsoShootAtOthersThanTheTargetThatTheyFollow()
    {
        var muzzle = new Node();
        var gun = new GunBulletController { bulletPrefab = Range.Bullet, bulletPoints = [muzzle] };
        var range = new Range(gun);
        gun.Node.Children.Add(muzzle);
        var (target, other) = (Range.Target(0, 3), Range.Target(-3, 1));
        range.Shooter.SetEnemy(target);
        range.Fire(target);
        range.Fire(other);
        Field.Run(1);
        Assert.Equal((100, 100), (Range.Lost(target), Range.Lost(other)));
    }

    [Fact]
    public void APrechargedGunChargesAfterEachLanding()
    {
        var range = new Range(new PlasmaPrechargingBulletController { bulletPrefab = Range.Bullet, chargeTime = 0.5f });
        var shooter = range.Shooter;
        Field.Run(1);
        Assert.False(range.Fire());
        for (var life = 0; life < 2; life++)
        {
            shooter.Respawn(true);
            Field.Run(0.4f);
            Assert.False(range.Fire());
            Field.Run(0.2f);
            Assert.True(range.Fire());
            Assert.False(range.Fire());
            shooter.KillInstant();
        }
    }

    [Theory]
    [InlineData(0f, 1.5f, 3f, 4.5f)]
    [InlineData(0f, 1.2f, -1.3f, -5f)] // back past the first
    public void AChainJumpsToTheNearestWhoHasNotBeenStruck(params float[] places)
    {
        var range = new Range(new TeslaBulletController
        {
            bulletPrefab = Range.Bullet, chainsCount = 2, percentOfDamageInChain = 0.5f, delayToFire = 0.1f, checkNextUnitRadius = 3,
        });
        range.Fire(range: 3); // a miss leaves nothing behind
        Field.Run(1);
        var targets = places.Select(static place => Range.Target(place, 4)).ToArray();
        for (var shot = 1; shot <= 2; shot++)
        {
            range.Fire();
            Field.Run(1.5f);
            Assert.Equal([100 * shot, 50 * shot, 25 * shot, 0], targets.Select(Range.Lost));
        }
    }

    [Fact]
    public void ABeamStrikesAtOnceAndIsMadeAnewForAnotherTemplate()
    {
        static Template<LaserBullet> Beam(string name) => new(name, static () =>
        {
            var light = new Node();
            return new Node { Components = { new LaserBullet { activateLaserObject = light } }, Children = { light } };
        });
        var laser = new LaserBulletController { laserBulletPrefab = Beam("Red") };
        var range = new Range(laser);
        var target = Range.Target(0, 4);
        range.Fire(target);
        range.Fire(target);
        Assert.Equal(200, Range.Lost(target));
        var red = laser.Node.GetBelow<LaserBullet>()!;
        Field.Run(0.1f);
        Assert.Equal(4, red.Node.LocalScale.Z, 1);
        laser.SetBullet(Beam("Blue"));
        range.Fire(target);
        Assert.False(red.Exists());
        Assert.Equal("Blue", laser.Node.GetBelow<LaserBullet>()!.Node.Name);
    }
}
