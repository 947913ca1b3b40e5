namespace Game;

/// <summary>A bomber that flies at the squad, drops its bombs around it, and goes straight on. It comes from the pool.</summary>
public sealed class EnemyFirePlane : Component, IFrameStep
{
    /// <summary>Metres from the place above the squad.</summary>
    private const float DISTANCE_TO_LAUNCH_BOMBS = 2;

    public required Body planeRigidbody;

    /// <summary>Metres above the squad, and from the plane to where its bombs appear.</summary>
    public float yOffsetForPlane, yBombOffsetFromPlane;

    /// <summary>Metres a second, and the share of a turn that it makes in one.</summary>
    public float speed, rotateSpeed;

    /// <summary>What leans into bends, in degrees.</summary>
    public required Node rollTransform;
    public float maxRollAngle, rollSpeed;

    /// <summary>Metres that its target lies to the side, from none of that lean to all of it.</summary>
    public MinMaxValue xOffsetForRollAngle = new();

    /// <summary>Seconds.</summary>
    public float despawnDelayAfterLaunchBombs;

    /// <summary>Whom it attacks; the squad if nobody is named.</summary>
    public Node? playerTransform;

    private ITemplate<Bullet> bulletPrefab = null!;
    private int bombsCount, bombDamage;
    private float landBombsOffsetMaxRadius, landBombsDelay;
    private Vector3 bombedPlace;
    private bool isBombsLaunched;

    private Vector3 Target => playerTransform!.Position + Vector3.UnitY * yOffsetForPlane;

    /// <param name="landBombsOffsetMaxRadius">metres around the squad</param>
    /// <param name="landBombsDelay">seconds between two bombs</param>
    public void Initialize(ITemplate<Bullet> bulletPrefab, int bombsCount, int bombDamage, float landBombsOffsetMaxRadius, float landBombsDelay)
    {
        this.bulletPrefab = bulletPrefab;
        this.bombsCount = bombsCount;
        this.bombDamage = bombDamage;
        this.landBombsOffsetMaxRadius = landBombsOffsetMaxRadius;
        this.landBombsDelay = landBombsDelay;
        if (!playerTransform.Exists())
            playerTransform = PlayerController.Instance.MainPointToFollow!.Node;
        isBombsLaunched = false;
        Node.Position += Vector3.UnitY * yOffsetForPlane;
        Node.Forward = Target - Node.Position;
    }

    void IFrameStep.FrameStep()
    {
        if (!playerTransform.Exists())
            return;
        var target = Target;
        Lean(target);
        if (isBombsLaunched)
            return;
        var way = target - planeRigidbody.Position;
        if (!way.IsNothing())
            Node.Rotation = Quaternion.Slerp(Node.Rotation, Turning.Towards(way), Math.Clamp(rotateSpeed * Clock.FrameSeconds, 0, 1));
        planeRigidbody.Velocity = Node.Forward * speed;
        if (way.Length() <= DISTANCE_TO_LAUNCH_BOMBS)
            LaunchBombs();
    }

    private void Lean(Vector3 target)
    {
        var wanted = isBombsLaunched ? 0 : FindLean(Node.ToLocalPoint(target));
        var angles = rollTransform.LocalAngles;
        angles.Z += Turning.Shortest(angles.Z, wanted) * Math.Clamp(rollSpeed * Clock.FrameSeconds, 0, 1);
        rollTransform.LocalAngles = angles;
    }

    private float FindLean(Vector3 target)
    {
        var lean = target.Z < 0 ? maxRollAngle : maxRollAngle * xOffsetForRollAngle.GetFactor(MathF.Abs(target.X));
        return target.X >= 0 ? -lean : lean;
    }

    /// <summary>It may lie in its pool already when the last one falls.</summary>
    private void LaunchBombs()
    {
        isBombsLaunched = true;
        bombedPlace = playerTransform!.Position;
        Tweens.Delay(despawnDelayAfterLaunchBombs, Node, static plane => Pool.Return(plane)).LinkToLife(Node);
        for (var i = 0; i < bombsCount; i++)
        {
            if (i == 0)
                DropBomb();
            else
                Tweens.Delay(landBombsDelay * i, this, static plane => plane.DropBomb()).LinkTo(Node);
        }
    }

    private void DropBomb()
    {
        var bomb = Pool.Take(bulletPrefab, Node.Position + Vector3.UnitY * yBombOffsetFromPlane);
        var aside = Dice.Game.InCircle() * landBombsOffsetMaxRadius;
        var way = bombedPlace + new Vector3(aside.X, 0, aside.Y) - bomb.Node.Position;
        bomb.Node.Forward = way;
        bomb.Initialize(null, false, false);
        bomb.Fire(way.ToDirection(), bombDamage, null, 0);
        bomb.IsWithOwner = false;
    }
}
