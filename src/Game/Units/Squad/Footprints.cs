namespace Game;

/// <summary>Where somebody has walked of late. Whoever lost him behind a corner follows them.</summary>
internal sealed class Footprints
{
    private const int Most = 32;

    /// <summary>Metres.</summary>
    private const float Stride = 0.5f, Jump = 3;

    private readonly Vector3[] prints = new Vector3[Most];
    private int count, last;

    public void Leave(Vector3 place)
    {
        var step = count == 0 ? float.MaxValue : Vector3.Distance(place, prints[last]);
        if (step < Stride)
            return;
        if (step > Jump)
            count = 0;
        last = (last + 1) % Most;
        prints[last] = place;
        count = Math.Min(count + 1, Most);
    }

    /// <summary>How many came after the latest one to which the way is free, if they are fewer than so many; else that many.</summary>
    public int CountUnseen(Vector3 place, int most)
    {
        most = Math.Min(most, count);
        var unseen = 0;
        while (unseen < most && !Barriers.IsWayFree(place, Print(unseen)))
            unseen++;
        return unseen;
    }

    /// <summary>The latest to which the way is free. None if he stands on that one already: something has risen across the way since.</summary>
    public Vector3? FindFrom(Vector3 place)
    {
        var unseen = CountUnseen(place, count);
        return unseen < count && Vector3.Distance(place, Print(unseen)) > Stride ? Print(unseen) : null;
    }

    private Vector3 Print(int age) => prints[(last - age + Most) % Most];
}
