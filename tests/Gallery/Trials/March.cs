namespace Gallery;

/// <summary>A few enemies of one kind come down a lane, past two soldiers, and fight the base. Whoever stands there for long falls.</summary>
internal static class March
{
    private const float Width = 2.5f;

    private static readonly Vector3[] lane = [new(2, 0, 22), new(-2, 0, 12), new(0, 0, 3), default];

    public static IEnumerable<Exhibit> Exhibits =>
        Assets.All<Template<Enemy>>().Where(static kind => !kind.Authored.IsAmbush)
            .Select(static kind => new Exhibit("trial", $"March/{kind.ShortName}", () => Build(kind)) { BestMoment = 9 });

    private static IEnumerable<Node> Build(Template<Enemy> kind)
    {
        var points = Array.ConvertAll(lane, static place => new Node("Point") { LocalPosition = place });
        return
        [
            .. DrillField.Seen(new Vector3(0, 30, -13)),
            Base(), Target(new Vector3(-4, 0, 8)), Target(new Vector3(4.5f, 0, 5)),
            .. points,
            new("Managers") { Components = { new UpdateController(), new ResourcesStorage() } },
            new("Wave") { Components = { new Column(kind, [.. points]) } },
        ];
    }

    private static Node Base()
    {
        var data = new UnitDataBehaviour { unitSize = 2, yOffsetForCenterObject = 1.5f, baseUiUnitHealthBar = HealthBars.Squad };
        data.healthbarPositionTransform = new Node { LocalPosition = new Vector3(0, 4, 0) };
        return Stand(
            new InGameBase { unitDataBehaviour = data }, 1000, Layer.Home, default,
            new BoxCollider(6, 3, 4) { Centre = new Vector3(0, 1.5f, 0) }, BaseFigure.Figure, data);
    }

    private static Node Target(Vector3 at)
    {
        var data = new UnitDataBehaviour { unitSize = 0.35f, baseUiUnitHealthBar = HealthBars.Squad };
        data.healthbarPositionTransform = new Node { LocalPosition = new Vector3(0, 2.1f, 0) };
        return Stand(
            new Dummy { unitDataBehaviour = data }, 2000, Layer.Squad, at,
            new CapsuleCollider(0.35f, 1.8f), SoldierKinds.Soldier.Figures.In(WeatherType.Default), data);
    }

    private static Node Stand(BaseUnit unit, float health, int layer, Vector3 at, Collider collider, Figure figure, UnitDataBehaviour data)
    {
        unit.healthSettings = new HealthSettings { healthPoints = health, canHeal = false };
        unit.canShowDamageNotifications = true;
        return new Node("Target")
        {
            Layer = layer, LocalPosition = at,
            Components =
            {
                new Body { IsKinematic = true }, collider, unit, data, new Ready(unit),
                new ModelView { Model = figure.Model }, new Animator { Figure = figure },
            },
            Children = { data.healthbarPositionTransform! },
        };
    }

    private sealed class Dummy : BaseUnit;

    private sealed class Ready(BaseUnit unit) : Component
    {
        protected override void Start() => unit.Initialize();
    }

    private sealed class Column(ITemplate<Enemy> kind, List<Node> points) : Component, IFrameStep
    {
        private const int Most = 5;
        private const float SecondsBetween = 1.2f, SecondsOfFight = 11, SecondsBetweenBlows = 0.7f, Blow = 0.26f;

        private readonly List<(Enemy Enemy, float Age)> sent = [];
        private float wait;
        private int count;

        void IFrameStep.FrameStep()
        {
            wait -= Clock.FrameSeconds;
            if (wait <= 0 && count < (kind.Authored.healthSettings.healthPoints > 1000 ? 1 : Most))
                Send();
            for (var i = sent.Count - 1; i >= 0; i--)
            {
                var (enemy, age) = sent[i];
                if (enemy.CurrentHealthFactor == 1 && enemy.MoveInfo!.currentPointIndex > 0)
                    enemy.Hit(null, 1, false);
                sent[i] = (enemy, enemy.CharactersToAttack.Count > 0 ? age + Clock.FrameSeconds : age);
                if (age < SecondsOfFight)
                    continue;
                enemy.EnableShoot();
                enemy.Hit(null, Blow * enemy.MaxHealthPoints, false);
                sent[i] = (enemy, SecondsOfFight - SecondsBetweenBlows);
                if (!enemy.IsAlive)
                    sent.RemoveAt(i);
            }
        }

        private void Send()
        {
            wait = SecondsBetween;
            var aside = (count % 5 - 2) * Width / 4;
            var enemy = Pool.Take(kind, points[0].Position + new Vector3(aside, 0, 0));
            enemy.Initialize();
            enemy.Respawn(false);
            enemy.SetMovementByPoints(points, aside, false);
            sent.Add((enemy, 0));
            count++;
        }
    }
}
