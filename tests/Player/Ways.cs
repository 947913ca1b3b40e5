namespace Player;

/// <summary>Finds the way round things, as anybody does who sees them from above.</summary>
internal static class Ways
{
    /// <summary>
    /// Metres: a little more than half the room that the squad's lead takes, a pace, and how near to something one can get that is a wall itself.
    /// </summary>
    private const float Shoulders = 0.62f, Pace = 0.4f, GoalSize = 1.9f;

    private const int MostPaces = 20000;
    private const uint Walls = LayerMask.Barriers | 1u << Layer.Rail;

    private static readonly Vector3 knees = new(0, 0.6f, 0), room = new(1.5f, 0.8f, 1.5f), squeezed = new(2 * Shoulders, 0.8f, 2 * Shoulders);

    /// <summary>Out of a nook into which somebody was driven.</summary>
    private static readonly Vector3 wriggling = new(0.8f, 0.8f, 0.8f);

    private static readonly (int X, int Z)[] directions = [(0, 1), (1, 0), (0, -1), (-1, 0), (1, 1), (1, -1), (-1, -1), (-1, 1)];

    /// <summary>Where to walk to next, in a straight line. Null if no way leads there.</summary>
    public static Vector3? Next(Vector3 start, Vector3 to)
    {
        if (IsFree(start, to))
            return to;
        if ((Search(start, to, room, out var came) ?? Search(start, to, squeezed, out came) ?? Search(start, to, wriggling, out came)) is not { } at)
            return null;
        while (came[at] != default && !IsFree(start, PointOf(at, start)))
            at = came[at];
        return PointOf(at, start);
    }

    /// <summary>Up to the goal's own body.</summary>
    private static bool IsFree(Vector3 start, Vector3 to)
    {
        var way = new Vector3(to.X - start.X, 0, to.Z - start.Z);
        var length = way.Length();
        if (length <= GoalSize)
            return true;
        var ray = Ray.Towards(start with { Y = knees.Y }, way, length - GoalSize, Shoulders) with { MeetsStart = true };
        return !Physics.Cast(ray, Walls, out _);
    }

    /// <summary>Cells are paces from where he stands.</summary>
    private static (int X, int Z)? Search(Vector3 start, Vector3 to, Vector3 size, out Dictionary<(int X, int Z), (int X, int Z)> came)
    {
        came = new() { [default] = default };
        var (open, lengths) = (new PriorityQueue<(int X, int Z), float>(), new Dictionary<(int X, int Z), float> { [default] = 0 });
        var walls = new Dictionary<(int X, int Z), bool>();
        Collider[] found = [null!];
        open.Enqueue(default, 0);
        while (open.TryDequeue(out var at, out _) && came.Count < MostPaces)
        {
            if (Distance(PointOf(at, start), to) <= GoalSize)
                return at;
            foreach (var (x, z) in directions)
            {
                var next = (at.X + x, at.Z + z);
                var length = lengths[at] + (x != 0 && z != 0 ? 1.414f : 1);
                if (lengths.TryGetValue(next, out var known) && known <= length || IsWall(next) || IsWall((at.X + x, at.Z)) || IsWall((at.X, at.Z + z)))
                    continue; // nobody cuts corners
                lengths[next] = length;
                came[next] = at;
                open.Enqueue(next, length + Distance(PointOf(next, start), to) / Pace);
            }
        }
        return null;

        bool IsWall((int X, int Z) cell)
        {
            if (!walls.TryGetValue(cell, out var isWall))
                walls[cell] = isWall = cell != default && Physics.Overlap(PointOf(cell, start) + knees, size, Quaternion.Identity, Walls, found) > 0;
            return isWall;
        }
    }

    private static Vector3 PointOf((int X, int Z) cell, Vector3 start) => new(start.X + cell.X * Pace, 0, start.Z + cell.Z * Pace);

    /// <summary>Over the ground.</summary>
    public static float Distance(Vector3 one, Vector3 other) => new Vector2(one.X - other.X, one.Z - other.Z).Length();
}
