namespace Content;

/// <summary>
/// All that hangs below a unit on two legs: its figure, its weapon, the places over its head, and what falls when it dies.
/// <c>new Node { Components = { body, collider, fighter.Lead(new FollowerPlayer { … }) }, Children = { fighter.Model } }</c>
/// </summary>
public sealed class Fighter
{
    private const float BoneMass = 0.4f, GunMass = 0.5f;

    /// <summary>Levels of its card at which a soldier is better dressed.</summary>
    private static readonly int[] skinLevels = [1, 4, 7, 10];

    private readonly ArmedPerson person;
    private readonly ObjectRagdoll ragdoll;
    private readonly Gun gun;
    private readonly GlowComponent glow;
    private readonly UpgradedSkinComponent skins;

    /// <param name="flash">when it fires</param>
    /// <param name="healthBar">null for somebody who is never hurt</param>
    public Fighter(Figure figure, ITemplate<EffectHandler>? flash, ITemplate<UiHealthBar>? healthBar)
    {
        var size = figure.Skeleton.Size;
        person = new ArmedPerson(figure);
        var hips = Hips(size);
        var weapon = Weapon();
        ragdoll = new ObjectRagdoll { bones = { hips.Need<ObjectBone>() }, mainBone = hips.Need<ObjectBone>(), limp = person.Limp };
        glow = new GlowComponent { renderer = person.View };
        skins = SkinsOf(figure, person.View);
        gun = new Gun
        {
            rigidbody = weapon.Need<Body>(), collider = weapon.Need<Collider>(), isResetLocalTransform = false,
            dropForce = 60, dropUpForce = 80, scatterAngle = 60, torgue = new Vector3(5, 3, 0),
            shotEffectPrefab = flash,
        };
        person.Muzzle.Components.Add(gun);
        Data = new UnitDataBehaviour
        {
            mainMesh = person.View, unitSize = 0.35f, baseUiUnitHealthBar = healthBar, lowHpEffectHandler = healthBar is null ? null : FireEffects.BlackSmoke,
            healthbarPositionTransform = Place("HealthBar", 2.1f), damageNotificationTransform = Place("Damage", 2.2f),
            effectPositionTransform = Place("Effects", 1), notificationsTransform = Place("Notifications", 2.4f),
        };
        Model.Components.Add(Data, ragdoll, glow, skins);
        Model.Children.Add(hips, weapon);

        Node Place(string name, float height)
        {
            var place = new Node(name) { LocalPosition = new Vector3(0, height * size / Troop.Tall, 0) };
            Model.Children.Add(place);
            return place;
        }
    }

    public Node Model => person.Model;
    public UnitDataBehaviour Data { get; }

    /// <summary>Put the weapon's own component here: its +z lies along the barrel.</summary>
    public Node Muzzle => person.Muzzle;

    /// <summary>What a soldier drops or carries on his chest.</summary>
    public Node Chest => person.Chest;

    /// <summary>Dresses a figure for the level of its card.</summary>
    internal static UpgradedSkinComponent SkinsOf(Figure figure, ModelView view)
    {
        var skins = new UpgradedSkinComponent();
        for (var i = 0; i < figure.Skins.Count; i++)
            skins.skinsByUpgradeInfo[skinLevels[i]] = new SkinsList { skins = { new SkinInfo { renderer = view, skinMesh = figure.Skins[i] } } };
        return skins;
    }

    /// <summary>What somebody with a card of this level wears.</summary>
    internal static Model SkinAt(int level, Figure figure) => figure.Skins[Math.Clamp(skinLevels.Count(first => first <= level), 1, figure.Skins.Count) - 1];

    /// <summary>Makes the unit look, aim and fall like this. Its numbers remain to be set.</summary>
    public T Lead<T>(T unit) where T : BaseCharacter
    {
        unit.model = Model;
        unit.ragdoll = ragdoll;
        unit.weapon = gun;
        unit.glowComponent = glow;
        unit.unitDataBehaviour = Data;
        unit.rotationTransform = person.Spine;
        unit.upgradedSkinComponent = skins;
        unit.bulletController = Muzzle.Get<BaseBulletController>();
        unit.checkYPositionForRange = true;
        unit.isNeedRotateByXAxis = true;
        unit.rotationSpeed = 12;
        unit.bodyRotationSpeed = 14;
        unit.attackAngleVariation = 0.5f; // the gun is beside the chest that turns it
        unit.forceShootingRange = 1.2f;
        unit.deadBodyHideTime = 3;
        unit.yAdditionalDeathForce = 60;
        unit.yAdditionalHideModel = -0.5f;
        unit.flyCurve = Parachutes.Descent;
        unit.canShowDamageNotifications = true;
        return unit;
    }

    /// <summary>The one bone that falls; the rest of the figure hangs on it.</summary>
    internal static Node Hips(float size) => new("Hips")
    {
        Layer = Layer.Debris,
        LocalPosition = new Vector3(0, 0.5f * size, 0),
        Components =
        {
            new Body { Mass = BoneMass, Drag = 1, SpinDrag = 1, Turns = Axes.All, IsKinematic = true },
            new BoxCollider(0.36f * size, 0.26f * size, 0.26f * size),
            new ObjectBone(),
        },
    };

    /// <summary>The weapon that the figure holds. Thrown away, it flies by itself.</summary>
    private static Node Weapon() => new("Weapon")
    {
        Layer = Layer.Debris,
        Components =
        {
            new Joint { Bone = Human.Held, Mode = JointMode.FollowsBone },
            new Body { Mass = GunMass, Drag = 1, SpinDrag = 1, Turns = Axes.All, IsKinematic = true },
            new BoxCollider(0.14f, 0.2f, 0.9f) { Centre = new Vector3(0, 0.03f, 0.2f), IsOn = false },
        },
    };
}
