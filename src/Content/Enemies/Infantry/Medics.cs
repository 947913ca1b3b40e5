using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Heals the others: the first one to go for.</summary>
    public static readonly EnemyKind Medics = new("Medic", EnemyUnitType.Medic)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Pistol(Red), Hat = Hats.Helmet(White, Red, Hats.Heart(Red)), Pack = Packs.Box(White, Red), Shirt = White.Dark(0.06f),
            Trousers = RedDark, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 200, Speed: 0.034f, Sight: 6, Damage: 5, Rate: 1, Steel: 22, Coins: 9),
        IsEscorted = true,
        Recipe = static kind =>
        {
            var reach = new TriggerCollisionChecker();
            var ring = Recruit.Attached(EnemyEffects.HealArea);
            var medic = new EnemyMedic { healEnemyTrigger = reach, healAreaEffect = ring };
            var node = Recruit.OnFoot(medic, kind, new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle);
            medic.gunInHandRoot = medic.weapon!.rigidbody!.Node;
            node.Children.Add(new Node("HealArea") { Layer = Layer.EnemyZone, Components = { new SphereCollider(3) { IsTrigger = true }, reach } });
            medic.model!.Children.Add(ring.Node);
            return node;
        },
    };
}
