namespace Game.Tests;

/// <summary>A shooter with a weapon of his own at the origin, who fires only when told, and targets that bear a lot.</summary>
internal sealed class Range
{
    public const float Health = 1000;

    public static readonly Template<Bullet> Bullet = Shot("Bullet", static () => new Bullet { force = 1000 });

    public Range(BaseBulletController weapon, Vector3 at = default)
    {
        Field.Open();
        Layers.MeetOnly(Layer.SquadShot, Layer.Enemy, Layer.Obstacle);
        Shooter = Field.Soldier(at, static unit =>
        {
            unit.fireRate = 0;
            unit.bulletDamage = 100;
            unit.criticalChance = 0;
        });
        Weapon = weapon;
        Shooter.BulletController!.Node.Components.Add(weapon);
        Shooter.ChangeBulletController(weapon);
    }

    public BasePlayer Shooter { get; }
    public BaseBulletController Weapon { get; }

    public static Template<T> Shot<T>(string name, Func<T> make, params Func<Component>[] others) where T : BaseBullet => new($"Tests/{name}", () =>
    {
        var node = new Node { Layer = Layer.SquadShot, Components = { new Body { IsSwept = true }, new SphereCollider(0.08f), make() } };
        foreach (var other in others)
            node.Components.Add(other());
        return node;
    });

    /// <summary>He stands still and stays dead.</summary>
    public static Enemy Target(float x, float z, float health = Health) => Field.Enemy(new Vector3(x, 0, z), unit =>
    {
        unit.healthSettings.healthPoints = health;
        unit.healthSettings.canRespawn = false;
        unit.healthSettings.isNeedDestroy = false;
    });

    public bool Fire(BaseUnit? target = null, float damage = 100, float range = 20, Vector3? direction = null) =>
        Weapon.Fire(target, direction ?? Vector3.UnitZ, damage, Shooter, range, false);

    public static float Lost(BaseUnit unit) => MathF.Round(unit.MaxHealthPoints - unit.CurrentHealth, 2);
}
