namespace Game;

/// <summary>
/// Finds the way round things that stand close by, from foothold to foothold. It looks anew only now and then, so that it can be asked in every step.
/// </summary>
internal sealed class WayRound
{
    /// <summary>Metres: between two footholds, and from the middle to the farthest ones.</summary>
    private const float Step = 0.3f, Farthest = 4.5f;
    private const int Middle = (int)(Farthest / Step), Width = 2 * Middle + 1;

    /// <summary>Steps of the physics between two looks.</summary>
    private const int Patience = 6;

    /// <summary>Metres between two middles where different things are in the way: the answer for one would turn him back at the other.</summary>
    private const float Elsewhere = 1;

    private readonly Collider[] inTheWay = [null!];
    private readonly int[] cameFrom = new int[Width * Width], waiting = new int[Width * Width];
    private Vector3 middle, next;
    private int stepsToLook;
    private bool isFound;

    /// <summary>Where a walk may end.</summary>
    public interface IGoal
    {
        bool IsReachedAt(Vector3 foothold);
    }

    /// <param name="middle">of where it looks: it should stay the same for whoever is on his way already</param>
    /// <param name="radius">of whoever goes there; whatever he touches at the start does not count</param>
    /// <param name="corner">up to which he can go straight on</param>
    public bool TryFind<T>(Vector3 middle, Vector3 centre, float radius, uint walls, in T goal, out Vector3 corner) where T : struct, IGoal
    {
        if (--stepsToLook <= 0 || Vector3.Distance(middle, this.middle) > Elsewhere)
        {
            stepsToLook = Patience;
            this.middle = middle;
            isFound = Look(centre, radius, walls, goal);
        }
        corner = next;
        return isFound;
    }

    private bool Look<T>(Vector3 centre, float radius, uint walls, in T goal) where T : struct, IGoal
    {
        var from = (centre - middle) / Step;
        var start = Index((int)MathF.Round(from.X), (int)MathF.Round(from.Z));
        if (start < 0)
            return false;
        Array.Fill(cameFrom, -1);
        cameFrom[start] = waiting[0] = start;
        for (var (known, count) = (0, 1); known < count; known++)
        {
            var at = waiting[known];
            if (goal.IsReachedAt(PlaceOf(at)))
            {
                next = FindCorner(centre, radius, walls, at, start);
                return true;
            }
            if (at % Width is 0 or Width - 1 || at / Width is 0 or Width - 1)
                continue;
            foreach (var neighbour in (ReadOnlySpan<int>)[at + 1, at - 1, at + Width, at - Width])
            {
                if (cameFrom[neighbour] >= 0 || Physics.Overlap(PlaceOf(neighbour), radius, walls, inTheWay) > 0)
                    continue;
                cameFrom[neighbour] = at;
                waiting[count++] = neighbour;
            }
        }
        return false;
    }

    /// <summary>The farthest foothold on the way to one that can be reached straight on.</summary>
    private Vector3 FindCorner(Vector3 centre, float radius, uint walls, int end, int start)
    {
        while (cameFrom[end] != start && Physics.Cast(Ray.Between(centre, PlaceOf(end), radius), walls, out _))
            end = cameFrom[end];
        return PlaceOf(end);
    }

    private Vector3 PlaceOf(int foothold) => middle + new Vector3(foothold % Width - Middle, 0, foothold / Width - Middle) * Step;

    /// <summary>Of a foothold so many steps from the middle; below 0 if that is too far.</summary>
    private static int Index(int x, int z) => Math.Abs(x) > Middle || Math.Abs(z) > Middle ? -1 : (z + Middle) * Width + x + Middle;
}
