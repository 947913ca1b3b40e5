namespace Game;

/// <summary>A member of the squad: keeps his place beside the lead point, and picks up what lies on the way.</summary>
public class FollowerPlayer : BasePlayer, IResourceCollector
{
    /// <summary>Metres from his place within which nothing is worth turning for, and beyond which he is on a way of his own.</summary>
    private const float TurnDistance = 0.05f, OwnWayDistance = 1;

    /// <summary>Metres from his place at which he has arrived, unless the squad goes on.</summary>
    public float distanceToMove = 0.5f;

    /// <summary>Metres from his place beyond which he is brought there: with a parachute, or at once.</summary>
    public float distanceForTeleport = 10;
    public bool isNeedTeleportViaRespawn = true;

    /// <summary>His look, which vehicles show, too.</summary>
    public ModelView? meshRenderer;

    protected PointToFollow? followPoint;

    private readonly List<Vector3> targetPositions = [];
    private Action<FollowerPlayer>? onPathComplete;
    private bool canControlFollower = true, isFightEnabled = true;
    private float slotHeight, targetYClimbPosition;

    /// <summary>The card that he was made from.</summary>
    public CardSavedInfo? Card { get; set; }

    /// <summary>His place: metres from the lead point.</summary>
    public Vector3 FollowOffset { get; set; }

    /// <summary>Off while he flies by himself.</summary>
    public bool CanClimb { get; set; } = true;

    /// <summary>Where he is to be when nothing lifts him any more.</summary>
    public float TargetYClimbPosition => targetYClimbPosition;
    public ModelView? MeshRenderer => meshRenderer;
    public override bool CanShoot => base.CanShoot && isFightEnabled;
    public virtual Node? RecoursesNotificationParent => unitDataBehaviour?.NotificationsTransform ?? Node;
    public virtual bool CanCollect => IsAlive;

    private Vector3 TargetPosition => followPoint!.Position + FollowOffset;

    public void Initialize(Vector3 offset, PointToFollow pointToFollow)
    {
        (FollowOffset, followPoint, slotHeight) = (offset, pointToFollow, offset.Y);
        isInitialized = true;
        SetFollowerActive(true);
        Initialize();
    }

    public virtual int MultiplyResourceAmount(int amount) => amount;

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!isAlive || !isInitialized || !followPoint.Exists())
            return;
        var target = TargetPosition;
        var way = target - Position;
        var distance = way.Length();
        var isLed = canControlFollower && Vector3.Dot(way, followPoint.Direction) > 0;
        if (distance <= distanceToMove && !isLed)
            Arrive();
        else if (distance <= distanceForTeleport)
            MoveCharacter(target, FollowOffset.Y, false, distance > (followPoint.IsMoving ? TurnDistance : OwnWayDistance));
        else if (isNeedTeleportViaRespawn)
            Respawn(false);
        else
            TeleportToPostion(target);
    }

    /// <summary>Dead or alive he drops in at his place, and counts as living from now on.</summary>
    public virtual void ForceRespawn()
    {
        PlayerController.Instance.AliveCharacters++;
        Respawn(false);
    }

    public override void Respawn(bool isInstance)
    {
        if (CanClimb)
            FollowOffset = FollowOffset with { Y = slotHeight };
        TeleportateToTargetPosition();
        PlayerController.Instance.RespawnPlayer(this);
        if (CanClimb)
            targetYClimbPosition = Node.Position.Y;
        base.Respawn(isInstance);
    }

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        PlayerController.Instance.KillPlayer(this);
    }

    /// <summary>Up from his place, and down again.</summary>
    public override void Climb(float height)
    {
        targetYClimbPosition = height;
        if (!CanClimb)
            return;
        Node.Position += Vector3.UnitY * (height - FollowOffset.Y);
        FollowOffset = FollowOffset with { Y = height };
    }

    /// <summary>Walks through points of the world, while the lead point stands still. Then he follows it again.</summary>
    public virtual void SetFollowerPath(List<Vector3> path, Action<FollowerPlayer>? onComplete)
    {
        canControlFollower = false;
        targetPositions.Clear();
        targetPositions.AddRange(path);
        onPathComplete = onComplete;
    }

    public virtual void TeleportateToTargetPosition()
    {
        if (followPoint.Exists())
            Node.Position = TargetPosition;
    }

    /// <summary>Seen, and able to be met.</summary>
    public virtual void SetFollowerActive(bool isOn)
    {
        model?.IsOn = isOn;
        collider?.IsOn = isOn;
    }

    /// <summary>Off, nobody attacks him either.</summary>
    public void SetFightEnabled(bool isOn) => isFightEnabled = isOn;

    public void SetWeather() => Animator?.SetInt(WeatherHashKey, (int)weatherType);

    private void Arrive()
    {
        if (canControlFollower)
        {
            StopMoveAnimation();
            return;
        }
        if (targetPositions.Count == 0)
        {
            canControlFollower = true;
            onPathComplete?.Invoke(this);
            return;
        }
        FollowOffset = targetPositions[0] - followPoint!.Position;
        targetPositions.RemoveAt(0);
    }
}
