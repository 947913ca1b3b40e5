namespace Game;

/// <summary>
/// All whom a blast, a blow or a fire reaches. It is used again and again, so give it back:
/// <c>using var reached = Reached.Around(centre, radius, mask, most);</c>
/// </summary>
public sealed class Reached : IDisposable
{
    private static readonly Stack<Reached> spares = new();

    private readonly List<Victim> victims = new(20);
    private Collider[] colliders = new Collider[20];

    public int Count => victims.Count;

    /// <summary>Each once, however many of his colliders are inside.</summary>
    /// <param name="mostColliders">what comes after these is not seen</param>
    /// <param name="byBody">a collider stands for whoever has its body, and not only for its own node</param>
    public static Reached Around(Vector3 centre, float radius, uint mask, int mostColliders, bool byBody = false, bool alsoTriggers = false)
    {
        var reached = Take(mostColliders);
        reached.Note(Physics.Overlap(centre, radius, mask, reached.colliders.AsSpan(0, mostColliders), alsoTriggers), byBody, isEachOnce: true);
        return reached;
    }

    /// <summary>As often as he has colliders inside.</summary>
    public static Reached InBox(Vector3 centre, Vector3 size, Quaternion rotation, uint mask, int mostColliders)
    {
        var reached = Take(mostColliders);
        reached.Note(Physics.Overlap(centre, size, rotation, mask, reached.colliders.AsSpan(0, mostColliders)), byBody: false, isEachOnce: false);
        return reached;
    }

    public List<Victim>.Enumerator GetEnumerator() => victims.GetEnumerator();

    public void Dispose()
    {
        victims.Clear();
        spares.Push(this);
    }

    private static Reached Take(int mostColliders)
    {
        var reached = spares.TryPop(out var spare) ? spare : new Reached();
        if (reached.colliders.Length < mostColliders)
            reached.colliders = new Collider[mostColliders];
        return reached;
    }

    private void Note(int count, bool byBody, bool isEachOnce)
    {
        foreach (var collider in colliders.AsSpan(0, count))
        {
            if ((byBody ? collider.FindAffected() : collider.Get<IAffectedByBullet>()) is { } affected && !(isEachOnce && Knows(affected)))
                victims.Add(new Victim(collider, affected));
        }
        Array.Clear(colliders, 0, count);
    }

    private bool Knows(IAffectedByBullet affected)
    {
        foreach (var victim in victims)
        {
            if (victim.Affected == affected)
                return true;
        }
        return false;
    }
}
