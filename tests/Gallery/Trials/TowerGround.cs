namespace Gallery;

/// <summary>
/// A tower on its spot, with so many stars or with a skill, and enemies who never stop coming.
/// Only tougher ones live to show what a skill does, unless it needs a kill.
/// </summary>
internal static class TowerGround
{
    private static readonly Vector3[] lane = [new(-3, 0, 12), new(-2, 0, 7), new(2.5f, 0, 4), new(6, 0, -6)];

    public static IEnumerable<Exhibit> Exhibits =>
    [
        .. from type in Enum.GetValues<TowerUnitType>()
           where type != TowerUnitType.None
           from stars in Enumerable.Range(1, 4)
           select Of($"Tower/{type}/{stars}", type, stars, null),
        .. from skill in Skills.All select Of($"Skill/{skill.Name}", TowerUnitType.MachineGun, 2, skill),
    ];

    private static Exhibit Of(string name, TowerUnitType type, int stars, BaseSkillSettings? skill) =>
        new("trial", name, () => Build(type, stars, skill)) { BestMoment = 5 };

    private static IEnumerable<Node> Build(TowerUnitType type, int stars, BaseSkillSettings? skill)
    {
        var isQuickWork = skill is null or FreezingBulletSkillSettings or DamageUpAfterUnitDeadSkillSettings;
        var points = Array.ConvertAll(lane, static place => new Node("Point") { LocalPosition = place });
        return
        [
            .. DrillField.Seen(new Vector3(0, 20, -11.5f)),
            .. points,
            new("Wave") { Components = { new Crowd(isQuickWork ? Foes.Riflemen.Template : Foes.Flamethrowers.Template, [.. points]) } },
            new("Builder") { Components = { new Builder(type, stars, skill) } },
        ];
    }

    private sealed class Builder(TowerUnitType type, int stars, BaseSkillSettings? skill) : Component
    {
        protected override void Start()
        {
            var spot = TowerKinds.Of(type).Spot.Create();
            spot.Initialize();
            spot.SpawnUnit(true);
            for (var star = 2; star <= stars; star++)
                spot.UpgradeUnit(true);
            if (skill is not null)
                spot.SpawnedUnit!.GetUnitComponent<CharacterSkillsComponent>()!.ApplySkill(skill);
        }
    }

    private sealed class Crowd(ITemplate<Enemy> kind, List<Node> points) : Component, IFrameStep
    {
        private const float SecondsBetween = 0.45f;

        private float wait;
        private int count;

        void IFrameStep.FrameStep()
        {
            wait -= Clock.FrameSeconds;
            if (wait > 0)
                return;
            wait = SecondsBetween;
            var aside = (count++ % 5 - 2) * 0.7f;
            var enemy = Pool.Take(kind, points[0].Position + new Vector3(aside, 0, 0));
            enemy.Initialize();
            enemy.Respawn(true);
            enemy.SetMovementByPoints(points, aside, false);
        }
    }
}
