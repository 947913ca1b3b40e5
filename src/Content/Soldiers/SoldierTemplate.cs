namespace Content;

/// <summary>Puts a soldier of the squad together.</summary>
internal static class SoldierTemplate
{
    private const float HeavyShare = 0.3f;

    /// <summary>Metres from the muzzle: whoever stands right before him has passed the barrel.</summary>
    private const float CloseQuarters = 1.2f;

    public static Node Build(SoldierKind kind, WeatherType weather)
    {
        var (figure, first) = (kind.Figure(weather), SoldierCards.FirstOf(kind.Type));
        var fighter = new Fighter(figure, kind.Flash, HealthBars.Squad);
        fighter.Muzzle.Components.Add(kind.Weapon(fighter.Muzzle));
        fighter.Model.Components.Add(fighter.Data.rushModeUnitComponent = new RushModeUnitComponent
        {
            newFireRate = kind.RushFireRate, unitEffectGenerationInfo = new EffectGenerationInfo { effect = SoldierEffects.Rushes, parent = fighter.Model, isLoop = true, loopAll = true },
        });
        var sight = new PlayerActivator { dontChangeEnemyBeforeKill = kind.IsStubborn };
        var soldier = fighter.Lead(kind.Unit());
        (soldier.characterType, soldier.weatherType, soldier.playerActivator, soldier.meshRenderer) = (kind.Type, weather, sight, fighter.Data.MainMesh);
        (soldier.speed, soldier.distanceToMove, soldier.maxGravityApplyDistance) = (600, 0.2f, 0.1f);
        soldier.healthSettings = Health(first.Health);
        (soldier.fireRate, soldier.fireVariation, soldier.scatterCurve) = (first.ShotsPerSecond, 0.15f, Curve.Through((-1, -kind.Scatter), (1, kind.Scatter)));
        (soldier.bulletDamage, soldier.bulletRange, soldier.criticalChance, soldier.criticalDamageCoefficient) =
            (first.Damage, kind.BulletRange, first.CriticalChance, 2);
        (soldier.parachutePrefab, soldier.deathEffectPrefab, soldier.healEffectPrefab) = (Parachutes.Squad, SoldierEffects.Falls, SignEffects.Healing);
        soldier.bodyHideEffect = DustEffects.Landing;
        soldier.damageNotificationColor = new() { [WeatherType.Any] = Colour.White };
        soldier.OnParachuteLanded += () => Glimpse.Of(SoldierEffects.Lands, soldier.Node.Position);
        soldier.forceShootingRange = CloseQuarters;
        kind.Trait(soldier);

        var node = new Node
        {
            Layer = Layer.Squad,
            Components =
            {
                new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), soldier,
                new CharacterSkillsComponent(), new UnitEffectsComponent { placeForEffects = PlacesAt(fighter.Model) },
                new JetpackComponent { localOffset = new Vector3(0, 0.35f, 0) }, new LakeUnitComponent { frozenLakeWeight = kind.IsHeavy ? 3 : 1 },
                new AnimatorOverrider { animator = fighter.Data.Animator!, animatorOverrideController = HumanMoves.Flying(figure) },
                new NewLevelsComponent { healthSettings = Health(1.5f * first.Health) }, new FootRing(soldier),
            },
            Children =
            {
                fighter.Model,
                new Node("Targeting") { Layer = Layer.SquadSight, Components = { new SphereCollider(kind.Sight) { IsTrigger = true }, sight } },
            },
        };
        if (kind.IsHeavy)
            node.Components.Add(new HeavyUnitComponent { explodeForceMultiplier = HeavyShare });
        return node;
    }

    private static HealthSettings Health(float points) => new() { healthPoints = points, healDelay = 3, healingTime = 5, respawnTime = 6 };

    /// <summary>They stand at the feet.</summary>
    private static Dictionary<UnitEffectType, Node> PlacesAt(Node feet) => Enum.GetValues<UnitEffectType>().ToDictionary(static type => type, _ => feet);
}
