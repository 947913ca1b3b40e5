namespace Game;

/// <summary>
/// What others change about somebody for a while: an entry for each giver, as factors of his own values.
/// Who gives takes back his own, in whatever order, and nothing remains.
/// </summary>
public sealed class PassingChanges(Action? changed = null)
{
    private readonly List<Entry> entries = [];

    public float Speed { get; private set; } = 1;
    public float FireRate { get; private set; } = 1;
    public float Damage { get; private set; } = 1;
    public float Size { get; private set; } = 1;

    /// <summary>In place of what this giver gave before.</summary>
    public void Give(object giver, float speed = 1, float fireRate = 1, float damage = 1, float size = 1)
    {
        var entry = new Entry(giver, speed, fireRate, damage, size);
        if (Find(giver) is >= 0 and var number)
            entries[number] = entry;
        else
            entries.Add(entry);
        WorkOut();
    }

    /// <summary>Harmless for who has given nothing, or whose gift has ended with a life.</summary>
    public void TakeBack(object giver)
    {
        if (Find(giver) is not (>= 0 and var number))
            return;
        entries.RemoveAt(number);
        WorkOut();
    }

    public void Clear()
    {
        if (entries.Count == 0)
            return;
        entries.Clear();
        WorkOut();
    }

    private int Find(object giver)
    {
        for (var i = 0; i < entries.Count; i++)
        {
            if (entries[i].Giver == giver)
                return i;
        }
        return -1;
    }

    private void WorkOut()
    {
        Speed = FireRate = Damage = Size = 1;
        foreach (var entry in entries)
        {
            Speed *= entry.Speed;
            FireRate *= entry.FireRate;
            Damage *= entry.Damage;
            Size *= entry.Size;
        }
        changed?.Invoke();
    }

    private readonly record struct Entry(object Giver, float Speed, float FireRate, float Damage, float Size);
}
