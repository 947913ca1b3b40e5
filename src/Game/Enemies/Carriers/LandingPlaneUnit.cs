namespace Game;

/// <summary>Flies along a lane, lets groups of enemies out over it, and flies off. It counts as one unit, which dies with the last of them.</summary>
public sealed class LandingPlaneUnit : BaseUnit
{
    /// <summary>Metres a second.</summary>
    public float planeSpeed = 8;

    /// <summary>Metres from its spawn point to where it appears; behind it when below 0.</summary>
    public float startMoveLocalZOffset;

    /// <summary>From the last point of the way to where it vanishes.</summary>
    public Vector3 offsetForEndPoint = new(-4, 5, 5);

    /// <summary>Metres above the way.</summary>
    public float yOffsetForPlane;
    public Curve planeFlyingCurve = Curve.Line();

    /// <summary>How those who leave it grow to their size.</summary>
    public TweenAnimationInfo scaleUnitsAnimationInfo = new();

    /// <summary>What flies. Hidden but for the flight.</summary>
    public Node planeTransform = null!;

    /// <summary>In the order in which they leave.</summary>
    public List<LandingGenerationInfo> landingGenerationInfo = [];

    /// <summary>From the point of the way where a group comes down.</summary>
    public MinMaxVector3 minMaxOffsetForSpawn = new();

    private readonly List<int> landingPointsIndexes = [];
    private readonly Path path = new();
    private List<Node> pathPoints = [];
    private int spawnedUnitsCount;
    private bool isAllSpawned;

    /// <param name="points">two at least</param>
    public void Setup(List<Node> points)
    {
        pathPoints = points;
        spawnedUnitsCount = 0;
        isAllSpawned = false;
        StartLanding();
    }

    protected override void Wake()
    {
        base.Wake();
        planeTransform.IsOn = false;
    }

    private void StartLanding()
    {
        landingPointsIndexes.Clear();
        planeTransform.LocalPosition = new Vector3(0, yOffsetForPlane, startMoveLocalZOffset);
        planeTransform.LocalRotation = Quaternion.Identity;
        var way = new List<Vector3> { planeTransform.Position };
        var length = 0f;
        foreach (var drop in landingGenerationInfo)
        {
            var index = Math.Min((int)(drop.minMaxPathFactor.RandomValue() * (pathPoints.Count - 1)), pathPoints.Count - 2);
            landingPointsIndexes.Add(index);
            way.Add(pathPoints[index].Position + Vector3.UnitY * yOffsetForPlane);
            length += Vector3.Distance(way[^2], way[^1]);
        }
        way.Add(pathPoints[^1].Position + offsetForEndPoint);
        planeTransform.IsOn = true;
        planeTransform.Follow(path.Smooth([.. way]), length / planeSpeed, faces: true, PointReached)
            .SetEase(planeFlyingCurve).LinkTo(Node).OnDone(planeTransform, static plane => plane.IsOn = false);
    }

    /// <summary>The first point is the start, the last one the exit.</summary>
    private void PointReached(int number)
    {
        var drop = number - 1;
        if (drop < 0 || drop >= landingGenerationInfo.Count)
            return;
        var index = landingPointsIndexes[drop];
        var restOfWay = pathPoints.GetRange(index + 1, pathPoints.Count - index - 1);
        var taken = new List<Vector3>();
        for (var i = 0; i < landingGenerationInfo[drop].unitsCount; i++)
        {
            var place = pathPoints[index].Position + Entrances.FindRoom(taken, minMaxOffsetForSpawn.RandomValue);
            LetOut(Dice.Game.Pick(landingGenerationInfo[drop].landingUnits), place, restOfWay);
        }
        if (drop < landingGenerationInfo.Count - 1)
            return;
        isAllSpawned = true;
        EndWithTheLast();
    }

    private void LetOut(ITemplate<BaseUnit> template, Vector3 place, List<Node> restOfWay)
    {
        spawnedUnitsCount++;
        var unit = Pool.Take(template, place);
        unit.Initialize();
        unit.Respawn(false);
        (unit as BaseCharacter)?.GrowIn(scaleUnitsAnimationInfo);
        (unit as IPathFollower)?.SetMovementByPoints(restOfWay, float.PositiveInfinity, false);
        unit.OnKill += Unit_OnKill;
    }

    private void Unit_OnKill()
    {
        spawnedUnitsCount--;
        EndWithTheLast();
    }

    private void EndWithTheLast()
    {
        if (isAllSpawned && spawnedUnitsCount <= 0)
            KillInstant();
    }
}
