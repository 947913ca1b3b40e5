namespace Content;

public static partial class Enemies
{
    /// <summary>
    /// Stands round a chest off the road: one who goes round it, one who walks to and fro, one at his post, and the bandit.
    /// He comes for a word first, to whoever comes near.
    /// </summary>
    public static readonly Template<Node> RobbersCamp = new("Enemies/RobbersCamp", static () =>
    {
        const float Alarm = 8.5f;
        var bandit = Bandit.Build();
        var alarm = new TriggerCollisionChecker();
        bandit.LocalPosition = new Vector3(1.8f, 0, -1.6f);
        bandit.LocalRotation = Turning.FromYaw(180);
        var camp = new Node
        {
            Components = { new Parley(bandit.Need<EnemyBandit>(), alarm) },
            Children =
            {
                bandit, Guard(Foes.Riflemen, new Vector3(-2.2f, 0, -0.4f), new(0, 0, 0), new(0, 0, 2.4f), new(4.4f, 0, 2.4f), new(0, 0, 2.4f)),
                Guard(Foes.Knights, new Vector3(-1.4f, 0, -1.8f)),
                new Node("Alarm") { Layer = Layer.LeadZone, Components = { new SphereCollider(Alarm) { IsTrigger = true }, alarm } },
            },
        };
        SendRound(camp, Foes.Shotgunners, 3.2f);
        return camp;
    });

    private static void SendRound(Node camp, EnemyKind kind, float radius)
    {
        const int Corners = 8;
        var way = new Enemy.CustomMoveByPointsInfo { isLooped = true, isNeedCheckPoints = true, threshHold = 0.5f, nextPointThreshHold = 0.5f };
        for (var corner = 0; corner < Corners; corner++)
        {
            var (sine, cosine) = MathF.SinCos(corner * MathF.Tau / Corners);
            way.points.Add(new Node("Round") { LocalPosition = new Vector3(sine, 0, cosine) * radius });
            camp.Children.Add(way.points[corner]);
        }
        var node = Guard(kind, way.points[0].LocalPosition);
        var guard = node.Need<Enemy>();
        (guard.isCustomMovementInfoUsed, guard.customMoveByPointsInfo) = (true, way);
        camp.Children.Add(node);
    }

    /// <param name="round">his places, seen from his post; none for somebody who stays there</param>
    private static Node Guard(EnemyKind kind, Vector3 post, params ReadOnlySpan<Vector3> round)
    {
        var node = kind.Template.Build();
        var guard = node.Need<Enemy>();
        node.LocalPosition = post;
        node.LocalRotation = Turning.FromYaw(180);
        guard.healthSettings.shouldAddToPool = false;
        guard.patrolDelay = 1;
        foreach (var place in round)
            guard.patrolPoints.Add(new Node("Patrol") { LocalPosition = place });
        return node;
    }
}
