namespace Game;

/// <summary>On the way: to his place beside the lead point, or along a path of his own.</summary>
public partial class FollowerPlayer
{
    /// <summary>Metres from his place within which nothing is worth turning for, and beyond which he is on a way of his own.</summary>
    private const float TurnDistance = 0.05f, OwnWayDistance = 1;

    /// <summary>Metres a second: something holds whoever is slower on his way.</summary>
    private const float HeldSpeed = 0.5f;

    /// <summary>Whoever is no farther from his place has nothing in his way.</summary>
    private const float FreeDistance = 0.5f;

    /// <summary>Metres from his place at which he has arrived, unless the squad goes on.</summary>
    public float distanceToMove = 0.5f;

    /// <summary>Metres from his place beyond which he is brought there: with a parachute, or at once.</summary>
    public float distanceForTeleport = 10;
    public bool isNeedTeleportViaRespawn = true;

    private readonly List<Vector3> targetPositions = [];
    private readonly WayRound wayRound = new();
    private Action<FollowerPlayer>? onPathComplete;
    private bool canControlFollower = true;

    /// <summary>The lead point's own way does not lead to it from here, and he looks for another.</summary>
    private bool isCutOff;

    /// <summary>Of the lead point's way, as he has seen it best since then.</summary>
    private int unseenSteps;

    /// <summary>Barriers mean nothing to him: he flies, or walks where he was told to.</summary>
    private bool IsFree => FollowOffset.Y > 0 || !canControlFollower;

    public override void PhysicsStep()
    {
        base.PhysicsStep();
        if (!isAlive || !isInitialized || !followPoint.Exists())
            return;
        var place = FindPlace();
        var way = place - Position;
        var distance = way.Length();
        var isLed = canControlFollower && Vector3.Dot(way, followPoint.Direction) > 0;
        if (distance <= distanceToMove && !isLed)
            Arrive();
        else if (distance <= distanceForTeleport)
            MoveCharacter(FindWay(place, distance), FollowOffset.Y, false, distance > (followPoint.IsMoving ? TurnDistance : OwnWayDistance));
        else if (isNeedTeleportViaRespawn)
            Respawn(false);
        else
            TeleportToPostion(place);
    }

    /// <summary>Walks through points of the world, while the lead point stands still. Then he follows it again.</summary>
    public virtual void SetFollowerPath(List<Vector3> path, Action<FollowerPlayer>? onComplete)
    {
        canControlFollower = false;
        targetPositions.Clear();
        targetPositions.AddRange(path);
        onPathComplete = onComplete;
    }

    /// <summary>He has no place to go to any more, or he would run against what keeps him from it.</summary>
    public void StayHere()
    {
        followPoint = null;
        StopMoveAnimation();
    }

    /// <summary>As near to his place as he can stand: the squad closes up between walls.</summary>
    private Vector3 FindPlace()
    {
        var lead = followPoint!.Position;
        var place = followPoint.Position + FollowOffset;
        return IsFree ? place : Barriers.Reach(lead, place);
    }

    /// <summary>Straight on, behind the lead point round a corner, or round whatever has risen between them.</summary>
    private Vector3 FindWay(Vector3 place, float distance)
    {
        if (IsFree || distance < FreeDistance || Barriers.IsWayFree(Position, place))
        {
            isCutOff = false;
            return place;
        }
        var print = followPoint!.FindWayFrom(Position);
        if (!isCutOff && print is { } step && Rigidbody!.Velocity.Length() > HeldSpeed)
            return Towards(step);
        unseenSteps = Math.Min(isCutOff ? unseenSteps : int.MaxValue, followPoint.CountUnseenSteps(Position, int.MaxValue));
        var here = Position + Barriers.Knees;
        isCutOff = wayRound.TryFind(here, here, Barriers.Shoulders, LayerMask.Barriers, new Nearer(followPoint, unseenSteps), out var corner);
        return Towards(isCutOff ? corner : print ?? place);
    }

    /// <summary>So near that he goes straight there, and not into the corner: each axis has a top speed of its own.</summary>
    private Vector3 Towards(Vector3 point)
    {
        var way = (point - Position) with { Y = 0 };
        var farthest = limitedSpeed / Speed;
        return way.Length() > farthest ? Position + way.ToDirection() * farthest : point;
    }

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

    /// <summary>From there he sees more of the way that the lead point has gone.</summary>
    private readonly record struct Nearer(PointToFollow Lead, int Unseen) : WayRound.IGoal
    {
        public bool IsReachedAt(Vector3 foothold) => Lead.CountUnseenSteps(foothold - Barriers.Knees, Unseen) < Unseen;
    }
}
