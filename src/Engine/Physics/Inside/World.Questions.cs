using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What the game asks between two steps. Triggers are left out unless asked for.</summary>
internal sealed partial class World
{
    /// <summary>Metres. Larger places cover so much of the grid that a list is read sooner.</summary>
    private const float Wide = 10;

    private int[] answers = new int[64];

    public bool Cast(in Ray ray, uint mask, bool triggers, out Hit hit)
    {
        var from = ray.From;
        var along = ray.Along;
        var radius = ray.Radius;
        var nearest = float.MaxValue;
        var who = 0;
        var side = Vector3.Zero;
        var count = FindOnWay(from, along, radius, mask);
        if (triggers)
            count = AddTriggers(mask, count);
        foreach (var number in found.AsSpan(0, count))
        {
            ref readonly var solid = ref SolidOf(number);
            if (!Piercing.Meets(solid, from, along, radius, out var share, out var normal))
            {
                if (!ray.MeetsStart || !Overlaps(from, radius, solid))
                    continue;
                share = 0;
                normal = along == Vector3.Zero ? Vector3.UnitY : Vector3.Normalize(-along);
            }
            if (share > nearest || (share == nearest && number > who))
                continue;
            nearest = share;
            who = number;
            side = normal;
        }
        if (who == 0)
        {
            hit = default;
            return false;
        }
        hit = new Hit(Handles[who], from + along * nearest - side * radius, side, along.Length() * nearest);
        return true;
    }

    /// <summary>Apart, or all rays would make room for a ball that few of them need.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static bool Overlaps(in Vector3 centre, float radius, in Solid solid) => Meeting.Overlap(new Solid { Centre = centre, Radius = radius }, solid);

    /// <summary>Nothing solid on the way.</summary>
    public bool IsFree(in Vector3 from, in Vector3 along, uint mask)
    {
        var count = FindOnWay(from, along, 0, mask);
        foreach (var number in found.AsSpan(0, count))
        {
            if (Piercing.Meets(Colliders[number].Solid, from, along, 0, out _, out _))
                return false;
        }
        return true;
    }

    /// <summary>No solid stands on the cells below a room.</summary>
    public bool IsEmpty(in Extent room, uint mask) => !solids.MayHold(room, mask) && expanses.Find(room, mask, found, 0) == 0;

    /// <summary>Whoever a solid touches, in the order of their numbers.</summary>
    public int Overlap(in Solid solid, uint mask, bool triggers, Span<Collider> buffer)
    {
        var count = FindNear(solid.Extent, mask);
        if (triggers)
            count = AddTriggers(mask, count);
        if (answers.Length < found.Length)
            answers = new int[found.Length];
        var met = 0;
        foreach (var number in found.AsSpan(0, count))
        {
            if (Meeting.Overlap(solid, SolidOf(number)))
                answers[met++] = number;
        }
        answers.AsSpan(0, met).Sort();
        met = Math.Min(met, buffer.Length);
        for (var answer = 0; answer < met; answer++)
            buffer[answer] = Handles[answers[answer]];
        return met;
    }

    /// <summary>Writes down all solids with a room that reaches in.</summary>
    private int FindNear(in Extent room, uint mask)
    {
        var isWide = room.Max.X - room.Min.X > Wide && (mask & movingLayers) == 0;
        var count = isWide ? walls.Find(room, mask, found, 0) : solids.Find(room, mask, found);
        return expanses.Find(room, mask, found, count);
    }

    /// <summary>Writes down all solids that may stand on a ray's way.</summary>
    private int FindOnWay(in Vector3 from, in Vector3 along, float radius, uint mask)
    {
        var room = Extent.Around(from, new Vector3(radius)).Along(along);
        // Short, steep or straight along an axis, the way fills the room around it.
        if (MathF.Abs(along.X * along.Z) < 1 || (mask & movingLayers) != 0)
            return FindNear(room, mask);
        var count = solids.MayHold(room, mask) ? walls.Find(from, along, radius, mask, found, 0) : 0;
        return expanses.Find(from, along, radius, mask, found, count);
    }

    private int AddTriggers(uint mask, int count)
    {
        foreach (ref readonly var trigger in triggers.AsSpan(0, triggerEnd))
        {
            if ((trigger.Layer & mask) != 0)
                found[count++] = trigger.Collider;
        }
        return count;
    }
}
