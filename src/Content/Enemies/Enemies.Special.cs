namespace Content;

/// <summary>Riflemen who come in another way.</summary>
public static partial class Enemies
{
    /// <summary>Crosses water and walls, and falls when his glider is shot down.</summary>
    public static readonly Template<Enemy> GliderSoldier = new("Enemies/GliderSoldier", static () =>
    {
        var wing = Equipment.Make("Glider", GearModels.Glider, 60, new BoxCollider(3, 0.5f, 1.6f) { Centre = new Vector3(0, 2.4f, 0.2f) });
        var node = Recruit.Rifleman(Foes.Riflemen);
        var model = node.Need<Enemy>().model!;
        model.Children.Add(wing.Node);
        node.Children.Add(new Node("InTheAir")
        {
            LocalPosition = new Vector3(0, 1.4f, 0),
            Components =
            {
                new EnemyWithHangGliderComponent
                {
                    defendEquipment = wing, speedCoefficientWithShield = 0.045f, launchShieldForce = 60, launchDirection = new Vector3(0, 1, -0.5f),
                    showDefendEquipmentAnimationInfo = new TweenAnimationInfo(0.4f, 0) { ease = Ease.OutBack },
                    moveEnemyToLandAnimationInfo = new TweenAnimationInfo(0.5f, 0) { ease = Ease.InQuad },
                },
            },
            Children = { model },
        });
        return node;
    });

    /// <summary>Lies in the ground until the squad comes near.</summary>
    public static readonly Template<Enemy> AmbushSoldier = new("Enemies/AmbushSoldier", static () =>
    {
        var node = Recruit.Rifleman(Foes.Riflemen);
        var (soldier, alarm) = (node.Need<Enemy>(), new TriggerCollisionChecker());
        (soldier.isAmbush, soldier.ambushChecker) = (true, alarm);
        soldier.parachutePrefab = null;
        soldier.respawnOffset = -2;
        soldier.respawnFlyDuration = 0.6f;
        soldier.respawnRotationStrength = 0;
        node.Children.Add(new Node("Alarm") { Layer = Layer.LeadZone, Components = { new SphereCollider(6) { IsTrigger = true }, alarm } });
        return node;
    });

    /// <summary>Comes for a word first. Whoever then stays near him while they fight is burnt.</summary>
    public static readonly Template<EnemyBandit> Bandit = new("Enemies/Bandit", static () =>
    {
        const float Radius = 3;
        var pop = Appearing.Grow();
        var threat = new Panel(Panels.Red with { Radius = 50 })
        {
            Rect = new Rect(130, 130), Components = { pop }, Children = { new Image(Icons.Skull) { Rect = new Rect(96, 96) } },
        };
        var bandit = new EnemyBandit { dialogueBarAnimation = pop };
        var heat = Recruit.Attached(EnemyEffects.Heat);
        var node = Recruit.OnFoot(bandit, Foes.Riflemen, new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle,
            new EnemyDamagingZoneComponent { damage = 8, damageInterval = 0.5f, radius = Radius, zoneEffect = heat });
        node.Children.Add(heat.Node);
        node.Children.Add(new Signboard("Threat", new Vector3(0, 2.9f, 0), new Vector2(180, 180), threat).Node);
        return node;
    });

    /// <summary>The fortress of an attack level, with guards who fall with it.</summary>
    public static readonly Template<EnemyBase> Fortress = new("Enemies/Fortress", static () =>
    {
        const float Width = 2.2f;
        var machine = new Machine(EnemyCampFigures.Base, 5.3f, 2.5f);
        var camera = new Node("FallCamera")
        {
            LocalPosition = new Vector3(0, 14, 16), LocalAngles = new Vector3(38, 180, 0),
            Components = { new VirtualCamera { Lens = 46, IsOn = false, Priority = 100 }, new VirtualCameraScale() },
        };
        var fortress = machine.Lead(new EnemyBase { isNeedMove = false, killVirtualCamera = camera.Need<VirtualCamera>() });
        var node = Recruit.Enlist(fortress, new Strength(5000, 0, 0, 0, 0, 0, 0), machine.Model, Layer.Enemy, new CapsuleCollider(2.6f, 5.2f),
            new DyingMove(), new BurntWreck());
        (fortress.healthSettings.isNeedDestroy, fortress.deathEffectPrefab) = (false, BlastEffects.ExplosionBoss);
        node.Need<Body>().IsKinematic = true;
        node.Children.Add(camera);
        for (var i = 0; i < 4; i++)
        {
            var guard = Recruit.Rifleman(Foes.Riflemen);
            guard.LocalPosition = new Vector3((i - 1.5f) * Width, 0, 3.4f);
            fortress.connectedEnemies.Add(guard.Need<Enemy>());
            node.Children.Add(guard);
        }
        return node;
    });
}
