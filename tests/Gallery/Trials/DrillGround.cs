namespace Gallery;

/// <summary>One rifleman and one enemy who only bears it: he lands, walks, aims, fires, and both die and come back.</summary>
internal static class DrillGround
{
    public static readonly Exhibit Exhibit = new("trial", "Drill ground", Build) { BestMoment = 3.4f };

    private static IEnumerable<Node> Build()
    {
        var soldier = Soldier();
        return
        [
            new("Ground") { Layer = Layer.Ground, Components = { new BoxCollider(60, 2, 60) { Centre = new Vector3(0, -1, 0) } } },
            new("Floor") { Components = { new ModelView { Model = WorldStand.Floor } } },
            new("Camera")
            {
                LocalPosition = new Vector3(0.6f, 15, -8.5f), LocalAngles = new Vector3(52, 0, 0), Components = { new Camera { Background = 0xE9DFC9 } },
            },
            soldier,
            new("Squad") { Components = { new PlayerController { canReceiveDamage = true } } },
            Dummy(),
            new Canvas { Children = { FloatingSigns.Managers()[0], FloatingSigns.Managers()[1] } },
        ];
    }

    private static Node Soldier()
    {
        var fighter = new Fighter(SoldierKinds.Soldier.Figures, MuzzleEffects.Rifle, HealthBars.Squad);
        fighter.Muzzle.Components.Add(new Rifle());
        var sight = new PlayerActivator();
        var unit = fighter.Lead(new BasePlayer
        {
            playerActivator = sight, parachutePrefab = Parachutes.Squad, isInitializeOnStart = true, maxGravityApplyDistance = 0.1f,
            healthSettings = new HealthSettings { healthPoints = 100, healDelay = 3, healingTime = 5, respawnTime = 6 },
            fireRate = 2, fireVariation = 0.15f, bulletDamage = 12, bulletRange = 11, criticalChance = 0.15f, criticalDamageCoefficient = 2,
        });
        return new Node("Soldier")
        {
            Layer = Layer.Squad,
            Components =
            {
                new Body { Drag = 20, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f),
                unit, new Drill(unit), new FootRing(unit, FootRing.Ours),
            },
            Children = { fighter.Model, Sight(Layer.SquadSight, 8, sight) },
        };
    }

    private static Node Dummy()
    {
        var fighter = new Fighter(Foes.Riflemen.Figure, null, HealthBars.Enemy);
        var sight = new EnemyActivator();
        var unit = fighter.Lead(new Enemy
        {
            enemyActivator = sight, parachutePrefab = Parachutes.Enemy,
            healthSettings = new HealthSettings { healthPoints = 100, canHeal = false, respawnTime = 7 },
        });
        return new Node("Dummy")
        {
            Layer = Layer.Enemy,
            LocalPosition = new Vector3(1.5f, 0, 4.5f),
            LocalRotation = Turning.FromYaw(180),
            Components = { new Body { Drag = 15.3f, IsBlended = true }, new CapsuleCollider(0.35f, 1.8f), unit, new Ready(unit) },
            Children = { fighter.Model, Sight(Layer.EnemySight, 6, sight) },
        };
    }

    private static Node Sight(int layer, float radius, CharacterActivator activator) =>
        new("Sight") { Layer = layer, Components = { new SphereCollider(radius) { IsTrigger = true }, activator } };

    /// <summary>Drops in, walks up and down, and is hurt from time to time.</summary>
    private sealed class Drill(BasePlayer unit) : Component, IPhysicsStep
    {
        private const float Reach = 1.5f, StepSeconds = 4, HurtSeconds = 2.3f, Harm = 30;

        private float time, hurt;

        void IPhysicsStep.PhysicsStep()
        {
            time += Clock.PhysicsStep;
            hurt += Clock.PhysicsStep;
            if (time == Clock.PhysicsStep)
                DropIn();
            if (!unit.IsAlive || !unit.CanShoot)
                return;
            var goal = new Vector3((int)(time / StepSeconds) % 2 == 0 ? Reach : -Reach, 0, 0);
            if (Vector3.Distance(goal, unit.Position) > 0.3f)
                unit.MoveCharacter(goal, 0, false, true);
            else
                unit.StopMoveAnimation();
            if (hurt < HurtSeconds)
                return;
            hurt = 0;
            unit.Hit(null, Harm, false);
        }

        private void DropIn()
        {
            unit.DisableShoot();
            unit.PlayerActivator.KillPlayer();
            unit.Respawn(false);
        }
    }

    private sealed class Rifle : BaseBulletController
    {
        public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
        {
            targetUnit?.BulletCollided(character, bulletDamage, isCritical);
            return true;
        }
    }
}
