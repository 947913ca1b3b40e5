namespace Content;

/// <summary>Everybody who marches on the player's base. Each asks for another answer.</summary>
public static partial class Enemies
{
    /// <summary>Walks on while he shoots.</summary>
    public static readonly Template<Enemy> Soldier = new("Enemies/Soldier", static () =>
        Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.Soldier }, EnemyFigures.Soldier, Strength.Soldier,
            new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle));

    /// <summary>Stops far away, and must be sought out.</summary>
    public static readonly Template<Enemy> Sniper = new("Enemies/Sniper", static () =>
        Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.Sniper, isNeedStopOnFight = true }, EnemyFigures.Sniper, Strength.Sniper,
            new BulletController { bulletPrefab = EnemyShots.SniperBullet }, MuzzleEffects.EnemySniper));

    /// <summary>Harmless from afar.</summary>
    public static readonly Template<Enemy> Shotgun = new("Enemies/Shotgun", static () =>
        Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.Shotgun }, EnemyFigures.Shotgun, Strength.Shotgun,
            new BulletController { bulletPrefab = EnemyShots.Bullet, bulletsCount = 3, scatterAngle = 30 }, MuzzleEffects.EnemyShotgun));

    /// <summary>Throws where the squad stands: keep moving.</summary>
    public static readonly Template<Enemy> GrenadeThrower = new("Enemies/GrenadeThrower", static () =>
        Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.GrenadeThrower, isNeedStopOnFight = true }, EnemyFigures.GrenadeThrower,
            Strength.GrenadeThrower,
            new GrenadeController { grenadePrefab = EnemyShots.Grenade, yControlPointsOffset = 0.45f, delayToThrow = 0.25f },
            MuzzleEffects.EnemyThrow));

    public static readonly Template<Enemy> RocketBomber = new("Enemies/RocketBomber", static () =>
        Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.RocketBomber, isNeedStopOnFight = true }, EnemyFigures.RocketBomber, Strength.RocketBomber,
            new BulletController { bulletPrefab = EnemyShots.Rocket }, MuzzleEffects.EnemyRocket));

    /// <summary>Runs past everybody to the base, and bursts. Shoot him down before he is among you.</summary>
    public static readonly Template<Enemy> Kamikaze = new("Enemies/Kamikaze", static () =>
    {
        var fuse = Recruit.Attached(EnemyEffects.Fuse, new Vector3(0, 2.2f, 0));
        var kamikaze = new EnemyKamikaze
        {
            characterType = EnemyUnitType.Kamikaze, minDistanceToStop = 0.8f, isNeedStopWhenAttackBase = false,
            explosionRadius = 2, explosionForce = 3000, blastEffect = BlastEffects.ExplosionSmall, bodyForce = 110, notificationEffect = fuse,
        };
        var node = Recruit.OnFoot(kamikaze, EnemyFigures.Kamikaze, Strength.Kamikaze);
        kamikaze.bomb = kamikaze.weapon!.rigidbody!.Node;
        kamikaze.model!.Children.Add(fuse.Node);
        return node;
    });

    /// <summary>Heals the others: the first one to go for.</summary>
    public static readonly Template<Enemy> Medic = new("Enemies/Medic", static () =>
    {
        var (reach, ring) = (new TriggerCollisionChecker(), Recruit.Attached(EnemyEffects.HealArea));
        var medic = new EnemyMedic { characterType = EnemyUnitType.Medic, healEnemyTrigger = reach, healAreaEffect = ring };
        var node = Recruit.OnFoot(medic, EnemyFigures.Medic, Strength.Medic,
            new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle);
        medic.gunInHandRoot = medic.weapon!.rigidbody!.Node;
        node.Children.Add(new Node("HealArea") { Layer = Layer.EnemyZone, Components = { new SphereCollider(3) { IsTrigger = true }, reach } });
        medic.model!.Children.Add(ring.Node);
        return node;
    });

    /// <summary>Leaves mines on the road.</summary>
    public static readonly Template<Enemy> Sapper = new("Enemies/Sapper", static () =>
    {
        var node = Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.Sapper }, EnemyFigures.Sapper, Strength.Sapper,
            new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle,
            new EnemySapperComponent
            {
                minePrefab = EnemyShots.Mine, distanceToThrowMines = new MinMaxValue(5, 8),
                minesCount = 2, delayBetweenThrows = 0.4f, throwBackwardOffset = 0.8f,
                yControlPointOffset = 1.5f, mineSpeed = 6,
                deathMinesOffsets = { new Vector3(-0.8f, 0, 0.4f), new Vector3(0.8f, 0, 0.4f), new Vector3(0, 0, -0.9f) },
            });
        var pack = new Node("MinePack") { LocalPosition = new Vector3(0, 1.1f, -0.35f) };
        node.Need<EnemySapperComponent>().minesSpawnPlace = pack;
        node.Need<Enemy>().model!.Children.Add(pack);
        return node;
    });

    /// <summary>Glows and can't be hurt, then can: time your fire.</summary>
    public static readonly Template<Enemy> ShieldAbilitySoldier = new("Enemies/ShieldAbilitySoldier", static () =>
    {
        var bubble = Recruit.Attached(EnemyEffects.Bubble, new Vector3(0, 0.9f, 0));
        var node = Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.ShieldAbilitySoldier }, EnemyFigures.ShieldAbilitySoldier,
            Strength.ShieldAbilitySoldier,
            new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle,
            new EnemyShieldAbilityComponent
            {
                duration = 3, cooldown = new MinMaxValue(4, 6), newColliderRadius = 0.35f, newColliderHeight = 1.8f, shieldEffect = bubble,
            });
        node.Need<Enemy>().model!.Children.Add(bubble.Node);
        return node;
    });

    /// <summary>Must come close, and then burns everything before him.</summary>
    public static readonly Template<Enemy> FlameThrower = new("Enemies/FlameThrower", static () =>
    {
        var flame = new FlameController
        {
            flameMask = LayerMask.Friends, flameOffset = new Vector3(0, 0, 1.6f), flameSize = new Vector3(1, 1.4f, 3.2f),
            maxActiveTime = 1.3f, delayForDamage = 0.5f,
            poisonsCount = 1, poisonEffectGenerationInfo = FireEffects.Burning.Lasting(),
        };
        var node = Recruit.OnFoot(new Enemy { characterType = EnemyUnitType.FlameThrower }, EnemyFigures.FlameThrower, Strength.FlameThrower,
            flame, FireEffects.FlameJet);
        flame.connectedGun = node.Need<Enemy>().weapon!;
        return node;
    });
}
