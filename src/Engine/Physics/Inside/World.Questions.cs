namespace Engine;

/// <summary>What the game asks between two steps. Triggers are left out unless asked for.</summary>
internal sealed partial class World
{
    private int[] answers = new int[64];

    public bool Cast(in Ray ray, uint mask, bool triggers, out Hit hit)
    {
        var nearest = float.MaxValue;
        var who = 0;
        var side = Vector3.Zero;
        var count = FindOnWay(ray, mask);
        if (triggers)
            count = AddTriggers(mask, count);
        foreach (var number in found.AsSpan(0, count))
        {
            if (!Piercing.Meets(Colliders[number].Solid, ray, out var share, out var normal))
                continue;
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
        hit = new Hit(Handles[who], ray.From + ray.Along * nearest - side * ray.Radius, side, ray.Along.Length() * nearest);
        return true;
    }

    /// <summary>Nothing solid on the way.</summary>
    public bool IsFree(in Ray ray, uint mask)
    {
        var count = FindOnWay(ray, mask);
        foreach (var number in found.AsSpan(0, count))
        {
            if (Piercing.Meets(Colliders[number].Solid, ray, out _, out _))
                return false;
        }
        return true;
    }

    /// <summary>Whoever a solid touches, in the order of their numbers.</summary>
    public int Overlap(in Solid solid, uint mask, bool triggers, Span<Collider> buffer)
    {
        var room = solid.Extent;
        var count = 0;
        for (var asked = mask & usedLayers; asked != 0; asked &= asked - 1)
        {
            var layer = BitOperations.TrailingZeroCount(asked);
            count += movers[layer].Find(room, found.AsSpan(count));
            count += obstacles[layer].Find(room, found.AsSpan(count));
        }
        if (triggers)
            count = AddTriggers(mask, count);
        if (answers.Length < found.Length)
            answers = new int[found.Length];
        var met = 0;
        foreach (var number in found.AsSpan(0, count))
        {
            if (Meeting.Overlap(solid, Colliders[number].Solid))
                answers[met++] = number;
        }
        answers.AsSpan(0, met).Sort();
        met = Math.Min(met, buffer.Length);
        for (var answer = 0; answer < met; answer++)
            buffer[answer] = Handles[answers[answer]];
        return met;
    }

    /// <summary>Writes down all solids whose room a ray passes.</summary>
    private int FindOnWay(in Ray ray, uint mask)
    {
        var count = 0;
        for (var asked = mask & usedLayers; asked != 0; asked &= asked - 1)
        {
            var layer = BitOperations.TrailingZeroCount(asked);
            count += movers[layer].Find(ray, found.AsSpan(count));
            count += obstacles[layer].Find(ray, found.AsSpan(count));
        }
        return count;
    }

    private int AddTriggers(uint mask, int count)
    {
        foreach (ref readonly var feeler in feelers.AsSpan(0, feelerEnd))
        {
            if (feeler.Collider > 0 && (mask >> Colliders[feeler.Collider].Layer & 1) != 0)
                found[count++] = feeler.Collider;
        }
        return count;
    }
}
