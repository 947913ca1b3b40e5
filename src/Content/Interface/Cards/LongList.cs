namespace Content;

/// <summary>Fills long lists without holding the menu up: a screenful at once, and the rest while the player looks at that.</summary>
internal static class LongList
{
    private const int AtOnce = 20, EachFrame = 10;

    /// <summary>For <see cref="Component.Run"/>. A short list is complete when that returns.</summary>
    /// <param name="things">in the order in which they are seen</param>
    public static IEnumerator<Wait> Fill<T>(IEnumerable<T> things, Action<T> add, Action finish)
    {
        foreach (var (count, thing) in things.Index())
        {
            if (count >= AtOnce && count % EachFrame == 0)
                yield return Wait.Frame;
            add(thing);
        }
        finish();
    }
}
