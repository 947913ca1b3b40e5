namespace Game;

/// <summary>Everywhere the squad can walk to from a place, as all things stand at that moment.</summary>
public sealed class WalkableGround
{
    private const uint Walls = LayerMask.Barriers | 1u << Layer.Rail;

    /// <summary>Metres between two footholds, and from the start to the farthest one.</summary>
    private const float Step = 0.3f, Farthest = 60;
    private const int Middle = (int)(Farthest / Step);

    /// <summary>Metres: of the lead point on foot, and so much more that nobody gets caught.</summary>
    private const float Squad = 1, Play = 0.15f;

    private static readonly Vector3 centre = new(0, 0.6f, 0);

    private readonly Vector3 size;
    private readonly List<Vector3> footholds = [];
    private readonly Collider[] inTheWay = [null!];

    /// <param name="start">or beside it, where something stands there by now</param>
    /// <param name="width">of what the squad rides</param>
    public WalkableGround(Vector3 start, float width = Squad)
    {
        size = new Vector3(width + Play, 1, width + Play);
        start = StepAside(start);
        var isKnown = new bool[2 * Middle + 1, 2 * Middle + 1];
        var waiting = new Queue<(int X, int Z)>();
        waiting.Enqueue((Middle, Middle));
        isKnown[Middle, Middle] = true;
        while (waiting.TryDequeue(out var at))
        {
            footholds.Add(PlaceOf(at.X, at.Z));
            Look(at.X + 1, at.Z);
            Look(at.X - 1, at.Z);
            Look(at.X, at.Z + 1);
            Look(at.X, at.Z - 1);
        }

        void Look(int x, int z)
        {
            if (x < 0 || z < 0 || x > 2 * Middle || z > 2 * Middle || isKnown[x, z])
                return;
            isKnown[x, z] = true;
            if (IsFree(PlaceOf(x, z)))
                waiting.Enqueue((x, z));
        }

        Vector3 PlaceOf(int x, int z) => new(start.X + (x - Middle) * Step, 0, start.Z + (z - Middle) * Step);
    }

    /// <summary>As near as the squad gets to a place.</summary>
    public Vector3 FindNearest(Vector3 place)
    {
        var (nearest, least) = (footholds[0], float.MaxValue);
        foreach (var foothold in footholds)
        {
            if (Vector3.DistanceSquared(foothold, place) is var distance && distance < least)
                (nearest, least) = (foothold, distance);
        }
        return nearest with { Y = place.Y };
    }

    private Vector3 StepAside(Vector3 place)
    {
        const float Farthest = 6, Turn = 20;
        for (var away = 0f; away <= Farthest; away += Step)
        {
            for (var yaw = 0f; yaw < 360; yaw += Turn)
            {
                var beside = place + Vector3.Transform(new Vector3(0, 0, away), Turning.FromYaw(yaw));
                if (IsFree(beside))
                    return beside;
            }
        }
        return place;
    }

    private bool IsFree(Vector3 place) => Physics.Overlap(place with { Y = 0 } + centre, size, Quaternion.Identity, Walls, inTheWay) == 0;
}
