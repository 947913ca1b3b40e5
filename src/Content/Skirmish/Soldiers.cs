namespace Content;

/// <summary>How everybody with a gun is put together.</summary>
internal static class Soldiers
{
    private const float EnemyDrag = 15.3f, SquadDrag = 20;

    /// <summary>Too many for a game that only shows itself.</summary>
    private const float Endless = float.MaxValue;

    private static readonly Template<FlyingShot>
        shot = FlyingShot.Make("Shot", Layer.SquadShot, ShotModels.Bullet, speed: 25),
        enemyShot = FlyingShot.Make("EnemyShot", Layer.EnemyShot, ShotModels.EnemyBullet, speed: 10);

    /// <summary>The spine of a person looks along −x.</summary>
    private static readonly Quaternion spineHold = Turning.FromYaw(90);

    public static Template<Marcher> Enemy(Figure figure, float health, Template<EffectHandler> flash) => new($"Skirmish/{figure.Name}", () =>
    {
        var person = new ArmedPerson(figure);
        var body = new Body { Drag = EnemyDrag };
        var self = new Combatant(isFoe: true, health) { View = person.View };
        var gunner = Arm(person, self, enemyShot, flash, reach: 13, damage: 5, reload: 0.8f);
        return new Node
        {
            Layer = Layer.Enemy,
            Components = { body, new CapsuleCollider(0.35f, 1.8f), self, gunner, new Marcher(self, gunner, body, person) },
            Children = { person.Model },
        };
    });

    public static Node Mate(Figure figure, Template<EffectHandler> flash, SquadLead lead, int number)
    {
        var person = new ArmedPerson(figure);
        var body = new Body { Drag = SquadDrag };
        var self = new Combatant(isFoe: false, Endless) { View = person.View };
        var gunner = Arm(person, self, shot, flash, reach: 9, damage: 20, reload: 0.25f);
        return new Node(figure.Name)
        {
            Layer = Layer.Squad,
            LocalPosition = lead.PlaceOf(number),
            Components = { body, new CapsuleCollider(0.35f, 1.8f), self, gunner, new Squadmate(lead, number, gunner, body, person) },
            Children = { person.Model },
        };
    }

    public static Node Tower(Figure figure, Template<EffectHandler> flash, Vector2 place)
    {
        var animator = new Animator { Figure = figure };
        var view = new ModelView { Model = figure.Model };
        var self = new Combatant(isFoe: false, Endless) { View = view };
        var muzzle = new Node("Muzzle") { LocalPosition = new Vector3(0, 0, 1) };
        var pivot = new Node("Pivot")
        {
            LocalPosition = figure.Skeleton.Bones[TowerFigures.Top].Pivot,
            Components = { new Joint { Bone = TowerFigures.Top, Mode = JointMode.TurnsBone } },
            Children = { muzzle, new Node("Gun") { Components = { new Joint { Bone = TowerFigures.Gun, Mode = JointMode.CarriesBone } } } },
        };
        return new Node(figure.Name)
        {
            Layer = Layer.Defence,
            LocalPosition = new Vector3(place.X, 0, place.Y),
            Components =
            {
                view, animator, new CapsuleCollider(1, 2.4f), self,
                new Gunner { Self = self, Animator = animator, Pivot = pivot, Muzzle = muzzle, Shot = shot, Flash = flash, Reach = 10, Damage = 14, ReloadSeconds = 0.2f },
            },
            Children = { pivot },
        };
    }

    private static Gunner Arm(ArmedPerson person, Combatant self, Template<FlyingShot> bullet, Template<EffectHandler> flash, float reach, float damage, float reload) => new()
    {
        Self = self,
        Animator = person.Animator,
        Pivot = person.Spine,
        Hold = spineHold,
        Muzzle = person.Muzzle,
        Shot = bullet,
        Flash = flash,
        Reach = reach,
        Damage = damage,
        ReloadSeconds = reload,
    };
}
