namespace Game;

/// <summary>Walking a route, and the speed that shots at it are led by.</summary>
public partial class Enemy
{
    /// <summary>What is added to its velocity in a step, for each unit of speed. With its body's drag it walks 50 times its coefficient a second.</summary>
    private const float VelocityMultiplier = 22;

    private const float X_OFFSET_LIMIT = 10, UsualThreshHold = 0.8f, LeastWayToLookAlong = 3;

    /// <summary>A 50th of its metres a second, before the level's difficulty and passing changes.</summary>
    public float speedCoefficient;

    /// <summary>Metres from its target at which it stops, or bursts.</summary>
    public float minDistanceToStop = 5;

    /// <summary>Walks <see cref="customMoveByPointsInfo"/> from its first picture on.</summary>
    public bool isCustomMovementInfoUsed;
    public CustomMoveByPointsInfo? customMoveByPointsInfo;

    /// <summary>Turns about the upright axis only.</summary>
    public bool ignoreTargetYPos = true;

    /// <summary>Off, it neither moves nor turns.</summary>
    public bool isNeedMove = true;

    /// <summary>Used again in each life.</summary>
    private readonly MoveByPointsInfo givenRoute = new();

    /// <summary>With the level's difficulty.</summary>
    private float grownSpeedCoefficient;

    protected bool canMove = true;
    protected MoveByPointsInfo? moveByPointsInfo;

    public float SpeedCoefficient => grownSpeedCoefficient * PassingSpeed;
    public new float Speed => SpeedCoefficient / Clock.PhysicsStep;
    public float DefaultSpeedCoefficient => speedCoefficient;
    public MoveByPointsInfo? MoveInfo => moveByPointsInfo;
    public Vector3 MoveDirection => moveByPointsInfo?.ForwardDirection ?? Vector3.Zero;

    public bool IsMoving =>
        isLanded && isAlive && moveByPointsInfo is not null && canMove && !isFrozen && !StandsToFight;

    /// <summary>It goes on also in a fight for which it would stand, unless it has come to the base already.</summary>
    public bool IsCalled { private get; set; }

    /// <summary>It stands for its present target.</summary>
    private bool StandsToFight => isNeedStopOnFight && IsInFight && (!IsCalled || ClosestUnit is InGameBase);

    /// <param name="points">shared with whoever gave them; none leave the route as it is</param>
    public virtual void SetMovementByPoints(List<Node> points, float customXOffset, bool shouldPreserveOffset)
    {
        if (points.Count == 0)
            return;
        givenRoute.Begin(points, UsualThreshHold, shouldPreserveOffset && moveByPointsInfo is { } old ? old.customXOffset : customXOffset);
        moveByPointsInfo = givenRoute;
        if (!isLanded)
            LookAlong(points);
    }

    /// <summary>The part of its route before this point lies behind it already.</summary>
    public void GoOnFrom(int point)
    {
        while (moveByPointsInfo is { } route && route.currentPointIndex < point)
            route.GoToNextPoint();
    }

    public virtual void ChangeThreshHoldForNextCurrentPoint(float threshHold) => moveByPointsInfo?.threshHold = threshHold;

    public void SetCanMove(bool value) => canMove = value;

    public void SetDefaultSpeedCoefficient(float speedCoefficient) => this.speedCoefficient = speedCoefficient;

    public override void SetRotation(Vector3 direction, bool isInstance)
    {
        if (isNeedMove)
            base.SetRotation(direction, isInstance);
    }

    public virtual void PhysicsStep()
    {
        if (!IsEnemyEnabled)
            return;
        rigidbody?.IsBraced = StandsToFight || IsBeforeBase; // those behind would shove him on, on still feet
        CountTimeSinceFight();
        if (isReturning && moveByPointsInfo is null)
            ReturnToPost();
        CheckPatrol();
        CheckFinishPoint();
    }

    /// <summary>One step towards a point.</summary>
    protected virtual void Move(Vector3 targetPosition)
    {
        if (!isNeedMove)
            return;
        var direction = (targetPosition - Position).ToDirection();
        TryToApplyGravity(direction, false, 0);
        if (isFrozen)
            return; // on the ground, where blasts would push him into it
        PushOverGround(direction * (SpeedCoefficient * VelocityMultiplier));
        SetRotation(ignoreTargetYPos ? direction with { Y = 0 } : direction, false);
        var position = Position;
        SetMovementAnimation(Vector3.Distance(lastPosition, position));
        lastPosition = position;
    }

    /// <summary>After its target, until it is near enough.</summary>
    protected virtual void CheckMovement()
    {
        if (!IsInFight)
            return;
        if (Vector3.Distance(Position, ClosestUnitPosition) > minDistanceToStop)
            Move(ClosestUnitPosition);
        else
            SetMovementAnimation(0);
    }

    /// <summary>One step along its route.</summary>
    protected virtual void CheckFinishPoint()
    {
        if (!StandsToFight && canMove && isLanded && isAlive && moveByPointsInfo is { isNeedCheckPoints: true } route)
            Walk(route);
        else if (IsInFight || canMove) // a blast may have lifted him
            TryToApplyGravity(-Vector3.UnitY, false, 0);
    }

    /// <summary>On the way down it looks to where it will go. It may come down on its first point.</summary>
    private void LookAlong(List<Node> points)
    {
        foreach (var point in points)
        {
            var way = point.Exists() ? (point.Position - Position) with { Y = 0 } : default;
            if (way.Length() < LeastWayToLookAlong)
                continue;
            Node.Forward = way;
            return;
        }
    }

    private void Walk(MoveByPointsInfo route)
    {
        var point = route.points[route.currentPointIndex];
        if (!point.Exists())
            return;
        var offset = route.customXOffset < X_OFFSET_LIMIT
            ? route.customXOffset
            : EnemyGeneralSettings.Instance?.GetXOffsetBySpeedCoefficient(SpeedCoefficient) ?? 0;
        var target = point.Position + offset * route.LocalRightDirection;
        Move(target);
        if (!route.IsReached(((target - Position) with { Y = 0 }).Length(), canWalk: !isFrozen && SpeedCoefficient > 0))
            return;
        if (!route.GoToNextPoint())
            SetMovementAnimation(0);
        route.threshHold = route.nextPointThreshHold;
    }
}
