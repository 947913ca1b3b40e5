namespace Game;

/// <summary>
/// Leads a squad that is steered against a trunk, some sandbags or into a nook round them, if the way goes on close by. It still stops at whatever one walks
/// to: towers, chests, vehicles and the base.
/// </summary>
internal sealed class Detour
{
    private const uint Slippery = 1u << Layer.Obstacle | 1u << Layer.Scenery | 1u << Layer.Fence | 1u << Layer.Rail;

    /// <summary>Metres: to what is in the way, and how far the way must go on behind it, and beside it at most.</summary>
    private const float Near = 0.4f, Beyond = 1.2f, Aside = 2;

    /// <summary>Metres: between two footholds, and from the squad to the farthest ones.</summary>
    private const float Step = 0.3f, Farthest = 4.5f;
    private const int Middle = (int)(Farthest / Step), Width = 2 * Middle + 1, Start = Middle * Width + Middle;

    /// <summary>Metres by which a ball that looks is smaller than the one that rolls: that one touches what is in its way.</summary>
    private const float Play = 0.04f, Inside = 0.12f;

    /// <summary>Of two directions with the length 1: he still wants to go there.</summary>
    private const float SameWish = 0.9f;

    /// <summary>Steps of the physics between two looks.</summary>
    private const int Patience = 6;

    private readonly Collider[] inTheWay = [null!];
    private readonly int[] cameFrom = new int[Width * Width], waiting = new int[Width * Width];
    private Vector3 stopped, wish, corner;
    private int stepsToLook;
    private bool isOn;

    /// <summary>The way to go from there. To be asked in every step.</summary>
    /// <param name="isHeld">it hardly moves, however it is steered</param>
    public Vector3 Find(Vector3 centre, float radius, Vector3 direction, bool isHeld)
    {
        stepsToLook--;
        isOn &= Vector3.Dot(direction, wish) > SameWish && !IsPast(centre, radius - Play);
        if (!isOn)
        {
            if (!isHeld || stepsToLook > 0 || !IsStopped(centre, radius - Inside, direction))
                return direction;
            (stopped, wish) = (centre, direction);
        }
        if (stepsToLook <= 0)
        {
            stepsToLook = Patience;
            isOn = Look(centre, radius - Play);
        }
        return isOn ? ((corner - centre) with { Y = 0 }).ToDirection() : direction;
    }

    private static bool IsStopped(Vector3 centre, float radius, Vector3 direction) =>
        Physics.Cast(Ray.Towards(centre, direction, Near, radius), WalkableGround.Walls, out var hit) && hit.Collider.Node.IsInLayerMask(Slippery);

    /// <summary>From there it can go as it is steered.</summary>
    private bool IsPast(Vector3 centre, float radius)
    {
        var left = Vector3.Dot(stopped - centre, wish) + Beyond;
        return left <= 0 || !Physics.Cast(Ray.Towards(centre, wish, left, radius), WalkableGround.Walls, out _);
    }

    /// <summary>Spreads from foothold to foothold until one lies behind what is in the way.</summary>
    private bool Look(Vector3 centre, float radius)
    {
        Array.Fill(cameFrom, -1);
        cameFrom[Start] = waiting[0] = Start;
        var right = Vector3.Cross(Vector3.UnitY, wish);
        for (var (next, count) = (0, 1); next < count; next++)
        {
            var at = waiting[next];
            var way = centre + WayTo(at) - stopped;
            if (Vector3.Dot(way, wish) > Beyond && MathF.Abs(Vector3.Dot(way, right)) < Aside)
            {
                corner = centre + FindCorner(centre, radius, at);
                return true;
            }
            if (at % Width is 0 or Width - 1 || at / Width is 0 or Width - 1)
                continue;
            foreach (var neighbour in (ReadOnlySpan<int>)[at + 1, at - 1, at + Width, at - Width])
            {
                if (cameFrom[neighbour] >= 0 || Physics.Overlap(centre + WayTo(neighbour), radius, WalkableGround.Walls, inTheWay) > 0)
                    continue;
                cameFrom[neighbour] = at;
                waiting[count++] = neighbour;
            }
        }
        return false;
    }

    /// <summary>The farthest foothold on the way to one that can be reached straight on.</summary>
    private Vector3 FindCorner(Vector3 centre, float radius, int end)
    {
        while (cameFrom[end] != Start && Physics.Cast(new Ray(centre, WayTo(end), radius), WalkableGround.Walls, out _))
            end = cameFrom[end];
        return WayTo(end);
    }

    private static Vector3 WayTo(int foothold) => new((foothold % Width - Middle) * Step, 0, (foothold / Width - Middle) * Step);
}
