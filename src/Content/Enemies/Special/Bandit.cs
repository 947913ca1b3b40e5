using static Content.Beat;
using static Content.Human;
using static Content.Paints;
using static Content.Resting;

namespace Content;

public static partial class Enemies
{
    private static readonly Outfit bandit = new()
    {
        Weapon = Weapons.Shotgun(Gold), Hat = Hats.Ranger(0x2E2430, Gold), Pack = Packs.Cape(0x2E2430), Gear = Packs.Bandolier(1.1f), Shirt = 0x5B2A4A,
        Trousers = 0x2E2430, Bulk = 1.15f, Size = 1.25f, IsAngry = true, HasBareArms = true, Gait = Gait.Stomp,
    };

    /// <summary>He can shake his fist.</summary>
    public static readonly Figure BanditFigure = Talking(Troop.Make("Enemies/Bandit", bandit));

    /// <summary>Comes for a word first. Whoever then stays near him while they fight is burnt.</summary>
    public static readonly Template<EnemyBandit> Bandit = new("Enemies/Bandit", static () =>
    {
        const float Radius = 3;
        var pop = Appearing.Grow();
        var threat = new Panel(Panels.Red with { Radius = 50 })
        {
            Rect = new Rect(130, 130), Components = { pop }, Children = { new Image(Icons.Skull) { Rect = new Rect(96, 96) } },
        };
        var bandit = new EnemyBandit { characterType = EnemyUnitType.Shotgun, dialogueBarAnimation = pop };
        var heat = Recruit.Attached(EnemyEffects.Heat);
        var node = Recruit.OnFoot(bandit, BanditFigure, new(Health: 900, Speed: 0.05f, Sight: 6, Damage: 8, Rate: 1.2f, Steel: 90, Coins: 60),
            new BulletController { bulletPrefab = EnemyShots.Bullet, bulletsCount = 3, scatterAngle = 24 }, MuzzleEffects.EnemyShotgun,
            new EnemyDamagingZoneComponent { damage = 8, damageInterval = 0.5f, radius = Radius, zoneEffect = heat });
        bandit.healthSettings.shouldAddToPool = false;
        node.Children.Add(heat.Node, new Signboard("Threat", new Vector3(0, 3.6f, 0), new Vector2(180, 180), threat).Node);
        return node;
    });

    private static Figure Talking(Figure figure) => figure.Moving(figure.Moves with
    {
        Upper = [new Move(new Clip("Talk", 1.8f, ShakeFist)) { On = "Dialogue" }, .. figure.Moves.Upper],
    });

    private static void ShakeFist(float phase, ref Pose pose)
    {
        var raised = Arc(phase, 0, 1);
        Take(ref pose, Carry.Rifle, Carry.Rifle.Ease);
        Reach(ref pose, ForearmL, new Vector3(-0.42f, 0.9f + 0.5f * raised, 0.2f + 0.08f * Wave(phase * 5)));
        pose[Torso].Turn = Lean(12 * raised);
        pose[Head].Turn = Lean(-6 * raised, 0, 5 * Wave(phase * 5));
    }
}
