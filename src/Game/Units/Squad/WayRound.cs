namespace Game;

/// <summary>
/// Finds the way round things that stand close by, from foothold to foothold. It looks anew only now and then, so that it can be asked in every step.
/// </summary>
internal sealed class WayRound
{
    /// <summary>Metres: between two footholds, and from the start to the farthest ones.</summary>
    private const float Step = 0.3f, Farthest = 4.5f;
    private const int Middle = (int)(Farthest / Step), Width = 2 * Middle + 1, Start = Middle * Width + Middle;

    /// <summary>Steps of the physics between two looks.</summary>
    private const int Patience = 6;

    private readonly Collider[] inTheWay = [null!];
    private readonly int[] cameFrom = new int[Width * Width], waiting = new int[Width * Width];
    private Vector3 next;
    private int stepsToLook;
    private bool isFound;

    /// <summary>Where a walk may end.</summary>
    public interface IGoal
    {
        bool IsReachedAt(Vector3 foothold);
    }

    /// <param name="radius">of whoever goes there; whatever he touches at the start does not count</param>
    /// <param name="corner">up to which he can go straight on</param>
    public bool TryFind<T>(Vector3 centre, float radius, uint walls, in T goal, out Vector3 corner) where T : struct, IGoal
    {
        if (--stepsToLook <= 0)
        {
            stepsToLook = Patience;
            isFound = Look(centre, radius, walls, goal);
        }
        corner = next;
        return isFound;
    }

    private bool Look<T>(Vector3 centre, float radius, uint walls, in T goal) where T : struct, IGoal
    {
        Array.Fill(cameFrom, -1);
        cameFrom[Start] = waiting[0] = Start;
        for (var (known, count) = (0, 1); known < count; known++)
        {
            var at = waiting[known];
            if (goal.IsReachedAt(centre + WayTo(at)))
            {
                next = centre + FindCorner(centre, radius, walls, at);
                return true;
            }
            if (at % Width is 0 or Width - 1 || at / Width is 0 or Width - 1)
                continue;
            foreach (var neighbour in (ReadOnlySpan<int>)[at + 1, at - 1, at + Width, at - Width])
            {
                if (cameFrom[neighbour] >= 0 || Physics.Overlap(centre + WayTo(neighbour), radius, walls, inTheWay) > 0)
                    continue;
                cameFrom[neighbour] = at;
                waiting[count++] = neighbour;
            }
        }
        return false;
    }

    /// <summary>The farthest foothold on the way to one that can be reached straight on.</summary>
    private Vector3 FindCorner(Vector3 centre, float radius, uint walls, int end)
    {
        while (cameFrom[end] != Start && Physics.Cast(new Ray(centre, WayTo(end), radius), walls, out _))
            end = cameFrom[end];
        return WayTo(end);
    }

    private static Vector3 WayTo(int foothold) => new((foothold % Width - Middle) * Step, 0, (foothold / Width - Middle) * Step);
}
