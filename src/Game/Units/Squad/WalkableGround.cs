namespace Game;

/// <summary>
/// Everywhere the squad can walk to from a place. To look at all of it takes many milliseconds: in a battle, let it <see cref="Search"/> a little in each
/// frame until it is asked.
/// </summary>
public sealed class WalkableGround
{
    /// <summary>Whatever stops the lead point.</summary>
    internal const uint Walls = LayerMask.Barriers | 1u << Layer.Rail;

    /// <summary>Metres between two footholds, and from the start to the farthest one.</summary>
    private const float Step = 0.3f, Farthest = 60;
    private const int Middle = (int)(Farthest / Step);

    /// <summary>Metres: of the lead point on foot, and so much more that nobody gets caught.</summary>
    private const float Squad = 1, Play = 0.15f;

    private static readonly Vector3 centre = new(0, 0.6f, 0);

    private readonly Vector3 wantedStart, size;
    private readonly Queue<(int X, int Z)> waiting = new();
    private readonly bool[,] isKnown = new bool[2 * Middle + 1, 2 * Middle + 1];
    private readonly Collider[] inTheWay = [null!];
    private Vector3 start;

    /// <summary>Those of the last search that came to its end, and of the one that is going on.</summary>
    private List<Vector3> footholds = [], found = [];

    /// <param name="start">or beside it, where something stands there by now</param>
    /// <param name="width">of what the squad rides</param>
    public WalkableGround(Vector3 start, float width = Squad)
    {
        wantedStart = start;
        size = new Vector3(width + Play, 1, width + Play);
        Begin();
    }

    /// <summary>Looks at so many more places. When it has seen all it begins anew: gates open and walls fall meanwhile.</summary>
    public void Search(int places)
    {
        for (; places > 0 && waiting.TryDequeue(out var at); places--)
        {
            found.Add(PlaceOf(at.X, at.Z));
            Look(at.X + 1, at.Z);
            Look(at.X - 1, at.Z);
            Look(at.X, at.Z + 1);
            Look(at.X, at.Z - 1);
        }
        if (waiting.Count > 0)
            return;
        (footholds, found) = (found, footholds);
        Begin();
    }

    /// <summary>As near as the squad gets to a place.</summary>
    public Vector3 FindNearest(Vector3 place)
    {
        if (footholds.Count == 0)
            Search(int.MaxValue);
        var nearest = FindNearest(place, static (_, _) => true);
        if (!IsFree(nearest)) // something has come to stand there since
            nearest = FindNearest(place, static (ground, foothold) => ground.IsFree(foothold));
        return nearest with { Y = place.Y };
    }

    private Vector3 FindNearest(Vector3 place, Func<WalkableGround, Vector3, bool> suits)
    {
        var (nearest, least) = (footholds[0], float.MaxValue);
        foreach (var foothold in footholds)
        {
            if (Vector3.DistanceSquared(foothold, place) is var distance && distance < least && suits(this, foothold))
                (nearest, least) = (foothold, distance);
        }
        return nearest;
    }

    private void Begin()
    {
        start = StepAside(wantedStart);
        found.Clear();
        Array.Clear(isKnown);
        waiting.Enqueue((Middle, Middle));
        isKnown[Middle, Middle] = true;
    }

    private void Look(int x, int z)
    {
        if (x < 0 || z < 0 || x > 2 * Middle || z > 2 * Middle || isKnown[x, z])
            return;
        isKnown[x, z] = true;
        if (IsFree(PlaceOf(x, z)))
            waiting.Enqueue((x, z));
    }

    private Vector3 PlaceOf(int x, int z) => new(start.X + (x - Middle) * Step, 0, start.Z + (z - Middle) * Step);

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
