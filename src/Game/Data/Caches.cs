namespace Game;

/// <summary>What is kept in memory of the saves and of the balance, so as not to read it each time.</summary>
public static class Caches
{
    private static readonly List<Action> clearings = [];

    static Caches() => App.AtReset(Clear);

    /// <summary>Whoever keeps something says here how to forget it.</summary>
    public static void AtClear(Action clear) => clearings.Add(clear);

    /// <summary>After the store was emptied, or the live balance written into: the next questions read both again.</summary>
    public static void Clear()
    {
        for (var i = 0; i < clearings.Count; i++) // a clearing may be the first to touch a class that has one itself
            clearings[i]();
    }
}
