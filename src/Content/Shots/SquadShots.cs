namespace Content;

/// <summary>What soldiers fire, throw and swing. What a tower fires stands with its kind.</summary>
public static class SquadShots
{
    private const int Ours = Layer.SquadShot;

    public static readonly Template<Bullet>
        Bullet = new("Shots/Bullet", static () => Ammunition.Straight(new Bullet { force = 1250 }, Ours, new Tracer())),

        SniperBullet = new("Shots/SniperBullet", static () => Ammunition.Straight(new Bullet { force = 2500, hitEffectPrefab = ShotEffects.CriticalHit }, Ours,
            new Tracer { Length = 4.5f, Width = 0.07f, Colour = 0x9CF0FF, Brightness = 2.8f })),

        /// <summary>One of several that fly together.</summary>
        Pellet = new("Shots/Pellet", static () => Ammunition.Straight(new Bullet { force = 1250 }, Ours,
            new Tracer { Length = 0.7f, Width = 0.1f })),

        MinigunBullet = new("Shots/MinigunBullet", static () => Ammunition.Straight(new Bullet { force = 1400 }, Ours,
            new Tracer { Length = 0.9f, Width = 0.08f, Colour = 0xFFA02A })),

        /// <summary>Of a robot's arms and of vehicles.</summary>
        HeavyBullet = new("Shots/HeavyBullet", static () => Ammunition.Straight(new Bullet { force = 1250 }, Ours,
            new Tracer { Length = 1.8f, Width = 0.09f, Colour = 0xFFA020 })),

        Plasma = new("Shots/Plasma", static () => Ammunition.Straight(new Bullet { force = 900, hitEffectPrefab = ShotEffects.PlasmaHit }, Ours,
            new ModelView { Model = ShotModels.Plasma }, new Trail { Seconds = 0.16f, Width = 0.16f, Colour = 0x48E890, Brightness = 1.8f })),

        Rocket = new("Shots/Rocket", static () => Ammunition.Exploding(
            new Bullet { force = 800, explosionForce = 600, shouldShakeCamera = true, shakeAmplitude = 0.5f },
            Ours, 1.8f, ShotModels.Rocket, ShotEffects.RocketSmoke, BlastEffects.ExplosionSmall)),

        Shell = new("Shots/Shell", static () => Ammunition.Exploding(new Bullet { force = 1000, explosionForce = 600, shouldShakeCamera = true },
            Ours, 2, ShotModels.Shell, ShotEffects.ShellSmoke, BlastEffects.ExplosionSmall));

    public static readonly Template<Grenade> Grenade = new("Shots/Grenade", static () => Ammunition.Thrown(
        new Grenade
        {
            isFlyByTime = false, flySpeed = 9, maxAngularVelocity = 14, torqueRandomVector = new(new(-12, -4, -4), new(-7, 4, 4)),
            isNeedExplosivePush = true, explosionForce = 600,
        },
        Ours, 1.8f, ShotModels.Grenade, ShotEffects.ShellSmoke, BlastEffects.ExplosionSmall));

    /// <summary>Better ones come with the thrower's level: they hit harder only because he does, but fly farther, and faster as he throws more often.</summary>
    public static readonly Template<Boomerang>
        Boomerang = Returning("Boomerang", ShotModels.Boomerang, 0.8f, 1),
        SteelBoomerang = Returning("SteelBoomerang", ShotModels.SteelBoomerang, 0.9f, 1.15f),
        GoldBoomerang = Returning("GoldBoomerang", ShotModels.GoldBoomerang, 1, 1.35f);

    /// <param name="secondsOut">at the pace of 1</param>
    private static Template<Boomerang> Returning(string name, Model model, float secondsOut, float pace) => new($"Shots/{name}", () =>
    {
        var ribbon = new Trail { Seconds = 0.25f, Width = 0.12f, Colour = Colour.White.Fade(0.6f) };
        var trail = new EffectHandler { trailsRenderer = { ribbon } };
        var boomerang = new Boomerang
        {
            startSpeed = 14 * pace, acceleration = 12 * pace * pace, minMaxSpeed = new(3 * pace, 18 * pace), flyTime = secondsOut / pace, rotateSpeed = 20,
            hitEffectPrefab = ShotEffects.Hit, trailEffect = trail,
        };
        boomerang.OnFlownBack += () => GunSounds.BoomerangCaught.PlayAt(boomerang.Node.Position);
        return new Node
        {
            Layer = Ours,
            Components =
            {
                new Body { IsSwept = true, IsBlended = true }, new SphereCollider(0.3f) { IsTrigger = true }, boomerang, new ModelView { Model = model },
            },
            Children = { new Node("Trail") { Components = { ribbon, trail } } },
        };
    });
}
