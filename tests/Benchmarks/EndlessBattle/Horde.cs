namespace Benchmarks;

/// <summary>
/// Keeps a lane full of enemies, who march up and down it. They are tougher than in the game, and fire more, wider and farther: so they live to fight,
/// and the air is full of shots.
/// </summary>
internal sealed class Horde(Vector2[] lane, int count) : Component, IPhysicsStep
{
    private const float Toughness = 8, Haste = 3, Range = 30;

    /// <summary>Of each kind, for those who still lie about.</summary>
    private const int Spare = 8;

    private static readonly Curve scatter = Curve.Through((-1, -60), (1, 60));

    private static readonly Template<Enemy>[] kinds =
    [
        .. Enumerable.Repeat(Foes.Riflemen.Template, 10),
        Foes.Shotgunners.Template, Foes.Shotgunners.Template, Foes.Snipers.Template, Foes.Snipers.Template, Foes.Medics.Template,
        Foes.Kamikazes.Template, Foes.ShieldedSoldiers.Template, Foes.Flamethrowers.Template, Foes.Grenadiers.Template, Foes.Rocketeers.Template,
        Foes.Cars.Template, Foes.Tanks.Template,
    ];

    private readonly Enemy[] enemies = new Enemy[count];
    private readonly List<Node> points = [];
    private int next;

    /// <summary>At the beginning they are already on their way.</summary>
    protected override void Start()
    {
        foreach (var point in lane)
        {
            points.Add(new Node("Point") { LocalPosition = new Vector3(point.X, 0, point.Y) });
            Node.Children.Add(points[^1]);
        }
        for (var i = lane.Length - 2; i > 0; i--)
            points.Add(points[i]);
        foreach (var kind in kinds.Distinct())
            Pool.WarmUp(kind, Spare);
        for (var i = 0; i < count; i++)
            enemies[i] = Send(kinds[i % kinds.Length], points[i % lane.Length].Position);
    }

    /// <summary>Looks after one of them at a time.</summary>
    void IPhysicsStep.PhysicsStep()
    {
        next = (next + 1) % count;
        if (!enemies[next].IsAlive)
            enemies[next] = Send(kinds[next % kinds.Length], points[0].Position);
        else if (enemies[next].MoveInfo is { isNeedCheckPoints: false } route)
            (route.currentPointIndex, route.isNeedCheckPoints) = (0, true);
    }

    private Enemy Send(Template<Enemy> kind, Vector3 place)
    {
        var enemy = Pool.Take(kind, place + Dice.Game.Between(new Vector3(-2, 0, -2), new Vector3(2, 0, 2)));
        enemy.Initialize();
        enemy.Respawn(false);
        enemy.SetMovementByPoints(points, Dice.Game.Between(-1f, 1f), false);
        enemy.MaxHealthPoints *= Toughness;
        enemy.FireRate = enemy.BaseFireRate * Haste;
        enemy.scatterCurve = scatter;
        enemy.bulletRange = Range;
        return enemy;
    }
}
