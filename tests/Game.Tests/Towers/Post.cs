namespace Game.Tests;

/// <summary>A gun at the origin that looks along +z and swells to half as much again when it bounces.</summary>
internal static class Post
{
    public const float BounceSeconds = 0.2f;

    static Post() => Assets.Add(new CommonLevelSettings
    {
        upgradedUnitShowInfo =
        {
            bounceAdditionalScale = 0.5f, bounceAnimationInfo = new TweenAnimationInfo(BounceSeconds, 0) { curve = Curve.Through((0, 0), (0.5f, 1), (1, 0)) },
        },
    });

    public static T Build<T>(Action<T>? author = null) where T : AngledTower, new()
    {
        Field.Open();
        var barrel = new Node("Barrel") { LocalPosition = Vector3.UnitY, Components = { new Weapon() } };
        var turret = new Node("Turret");
        var own = new GroundSector { Radius = 4, Blur = 1 };
        var ahead = new GroundSector();
        var sight = new PlayerActivator();
        var tower = new T
        {
            activator = sight, attackArea = new AttackArea { fireAreaRenderer = own, additionalAnimatedFireAreaRenderer = ahead },
            bulletController = barrel.Get<Weapon>(), rotationTransform = turret, bodyRotationSpeed = 10,
            healthSettings = new HealthSettings { healthPoints = 100, canHeal = false },
        };
        author?.Invoke(tower);
        Scenes.Active.Add(new Node
        {
            Layer = Layer.Defence,
            Components = { new Body { IsKinematic = true }, new CapsuleCollider(1, 2), tower },
            Children =
            {
                turret, barrel, new Node("Field") { Components = { own, ahead, tower.attackArea } },
                new Node("Sight") { Layer = Layer.SquadSight, Components = { new SphereCollider(4) { IsTrigger = true }, sight } },
            },
        });
        tower.Initialize();
        return tower;
    }
}
