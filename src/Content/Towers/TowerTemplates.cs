namespace Content;

/// <summary>Every tower with its figure, its numbers and its weapon.</summary>
public static class TowerTemplates
{
    public static readonly Template<BaseUnit>[] All = [.. NewTower.All.Select(static tower => Of(tower.Key, tower.Value))];

    private static Template<BaseUnit> Of(TowerUnitType type, NewTower numbers) => new($"Towers/{type}", () => Build(TowerFigures.Of(type), numbers));

    private static Node Build(Figure figure, NewTower numbers)
    {
        var view = new ModelView { Model = figure.Model };
        var (weapon, flash) = (new BulletController { bulletPrefab = TowerShots.MachineGun, isNeedHaptic = false }, new Gun { usePhysicsGun = false, shotEffectPrefab = MuzzleEffects.MachineGun, isResetLocalTransform = false });
        var at = figure.Skeleton.Bones[TowerFigures.Top].Pivot;
        var muzzle = new Node("Muzzle") { LocalPosition = figure.Muzzle - at, Components = { weapon, flash } };
        var pivot = new Node("Pivot")
        {
            Components = { new Joint { Bone = TowerFigures.Top, Mode = JointMode.TurnsBone } },
            Children = { new Node("Barrel") { LocalAngles = new Vector3(0, -90, 0), Children = { muzzle } } },
        };
        var data = new UnitDataBehaviour
        {
            mainMesh = view, unitSize = 1, baseUiUnitHealthBar = HealthBars.Squad,
            healthbarPositionTransform = new Node("HealthBar") { LocalPosition = new Vector3(0, figure.Model.Bounds.High.Y + 0.4f, 0) },
        };
        var model = new Node("Model")
        {
            Components = { view, new Animator { Figure = figure }, data },
            Children = { data.healthbarPositionTransform, new Node("Frame") { LocalPosition = at, LocalAngles = new Vector3(0, 90, 0), Children = { pivot } } },
        };
        var skins = new UpgradedSkinComponent();
        for (var star = 0; star < figure.Skins.Count; star++)
            skins.skinsByUpgradeInfo[star] = new SkinsList { skins = { new SkinInfo { renderer = view, skinMesh = figure.Skins[star] } } };
        var sight = new PlayerActivator();
        var (field, ahead) = (new GroundSector { Radius = numbers.Radius, Blur = numbers.Radius * 0.15f }, new GroundSector { Radius = numbers.Radius, IsOn = false });
        var area = new AttackArea { fireAreaRenderer = field, additionalAnimatedFireAreaRenderer = ahead };
        return new Node
        {
            Layer = Layer.Defence,
            Components =
            {
                new Body { IsKinematic = true }, new CapsuleCollider(1, 2.4f), skins,
                new CharacterSkillsComponent(),
                new MachineGunUnit
                {
                    model = model, unitDataBehaviour = data, bulletController = weapon, weapon = flash, rotationTransform = pivot, activator = sight, attackArea = area,
                    upgradedSkinComponent = skins, bodyRotationSpeed = 12, bulletDamage = numbers.Damage, fireRate = numbers.ShotsPerSecond, bulletRange = numbers.Radius + 3,
                    deactivateGunAngle = numbers.HalfAngle, minRadius = numbers.BlindRadius, attackAngleVariation = 0.3f,
                    healthSettings = new HealthSettings { healthPoints = numbers.Health, canRespawn = false, shouldAddToPool = false, healDelay = 6, healingTime = 20 },
                },
            },
            Children = { model, new Node("Area") { Components = { field, ahead, area } }, new Node("Sight") { Layer = Layer.SquadSight, Components = { new SphereCollider(numbers.Radius) { IsTrigger = true }, sight } } },
        };
    }
}
