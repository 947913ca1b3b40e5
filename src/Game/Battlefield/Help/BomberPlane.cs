namespace Game;

/// <summary>Flies low along the enemies' road, towards where they come from, and drops a row of bombs on it.</summary>
public sealed class BomberPlane : Component
{
    /// <summary>Metres above the road, and from the plane to where its bombs appear.</summary>
    public float yOffsetForPlane, yBombOffsetFromPlane;

    /// <summary>Nobody sees it appear: a run that begins in the picture has so many metres and bombs more.</summary>
    public float startFlyOffsetIfInPlayerView = 10;
    public int additionalBombsCountIfInPlayerView = 2;

    /// <summary>Metres after the last bomb.</summary>
    public float flyAwayDistance = 10;
    public required ITemplate<Bullet> bombBulletPrefab;
    public bool shouldBombHaptic;

    /// <summary>What leans into bends, in degrees.</summary>
    public required Node rollTransform;
    public float maxRollAngle, rollSpeed;

    /// <summary>Metres to the side, from none of that lean to all of it.</summary>
    public MinMaxValue xOffsetForRollAngle = new();

    /// <summary>So much faster it flies before its run.</summary>
    private const float Haste = 3.5f;

    private HelpBomberPlaneSettings settings = new();
    private Vector3[] run = [];
    private int reached;

    /// <summary>Metres a second.</summary>
    private float Speed => settings.distanceBetweenBombs / settings.delayBetweenBombs;

    /// <param name="points">of the enemies' road, as far as they have come</param>
    /// <param name="startPoint">where the run begins</param>
    public void Setup(List<Node> points, Vector3 startPoint)
    {
        Node.Position = startPoint + Vector3.UnitY * yOffsetForPlane;
        run = BombingRun.Plan(points, startPoint, settings.bombsCount, settings.distanceBetweenBombs);
        for (var i = 0; i < run.Length; i++)
            run[i].Y += yOffsetForPlane;
        StartFly();
    }

    protected override void Wake() => settings = AbTestController.HelpBomberPlaneSettings;

    private void StartFly()
    {
        var flight = Tweens.Sequence();
        if (CameraController.IsInstanceExist)
            flight.Append(CameraController.Instance.IsInCameraBounds(Node.Position) ? ComeIn() : PassOver(PlayerController.Instance.Position));
        var bombing = Node.Follow(new Path().Smooth(run), (settings.bombsCount - 1) * settings.delayBetweenBombs, faces: true, Reached).SetEase(Ease.Linear);
        flight.Append(bombing.OnStep(this, static plane => plane.Lean()));
        var away = run[^1] + BombingRun.Direction(run[^1] - run[^2]) * flyAwayDistance;
        flight.Append(Node.Follow(new Path().Straight(run[^1], away), flyAwayDistance / Speed).SetEase(Ease.Linear));
        flight.LinkTo(Node).OnDone(Node, static plane => plane.Destroy());
    }

    /// <summary>From out of the picture to where the run begins, with a bomb at each place on the way.</summary>
    private Tween ComeIn()
    {
        var back = BombingRun.Direction(run[0] - run[1]);
        var places = new List<Vector3> { run[0] + back * startFlyOffsetIfInPlayerView };
        for (var i = additionalBombsCountIfInPlayerView; i >= 0; i--)
            places.Add(run[0] + back * (settings.distanceBetweenBombs * i));
        Node.Position = places[0];
        Node.Forward = -back;
        var length = MathF.Max(settings.distanceBetweenBombs * additionalBombsCountIfInPlayerView, startFlyOffsetIfInPlayerView);
        return Node.Follow(new Path().Straight([.. places]), length / Speed, faces: true, place =>
        {
            if (place > 0 && place < places.Count - 1)
                SpawnBomb();
        }).SetEase(Ease.Linear);
    }

    /// <summary>Where its run begins out of the picture, whoever has called it sees it go there.</summary>
    private Tween PassOver(Vector3 caller)
    {
        var over = caller with { Y = run[0].Y };
        Node.Forward = BombingRun.Direction(run[0] - over);
        Node.Position = over - Node.Forward * startFlyOffsetIfInPlayerView;
        return Node.Follow(new Path().Straight(Node.Position, run[0]), Vector3.Distance(Node.Position, run[0]) / (Speed * Haste)).SetEase(Ease.Linear);
    }

    private void Reached(int place)
    {
        reached = place;
        if (place < run.Length - 1)
            SpawnBomb();
    }

    private void SpawnBomb()
    {
        var aside = Node.ToWorldDirection(Vector3.UnitX) * settings.xBombRandomOffset.RandomValue();
        var from = Node.Position + Vector3.UnitY * yBombOffsetFromPlane + aside;
        if (!Physics.IsFree(from, from - Vector3.UnitY * yOffsetForPlane, 1u << Layer.Home))
            return; // it would do the base no harm, but nobody bombs his own roof
        var damage = EnemyDifficultyCoefficientController.GrownWithEnemies(settings.bombDamage);
        bombBulletPrefab.Drop(from, damage, null, shouldBombHaptic);
    }

    private void Lean()
    {
        var side = Node.ToLocalPoint(run[reached]).X;
        var most = Turning.Shortest(0, maxRollAngle);
        var wanted = xOffsetForRollAngle.GetFactor(MathF.Abs(side)) * (side < 0 ? most : -most);
        var angles = rollTransform.LocalAngles;
        angles.Z += Turning.Shortest(angles.Z, wanted) * Math.Clamp(rollSpeed * Clock.FrameSeconds, 0, 1);
        rollTransform.LocalAngles = angles;
    }
}
