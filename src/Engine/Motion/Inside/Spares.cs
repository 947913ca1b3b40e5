namespace Engine;

/// <summary>
/// Cores and calls that wait for their next life. When none is left, as many more are made as there are:
/// so a battle soon has all that it will ever need.
/// </summary>
internal static class Spares<T> where T : class, new()
{
    private static readonly Stack<T> spares = new();
    private static int made;

    public static T Take()
    {
        if (spares.Count == 0)
            Make(Math.Max(1, made));
        return spares.Pop();
    }

    public static void Give(T spare) => spares.Push(spare);

    public static void Make(int count)
    {
        made += count;
        for (var i = 0; i < count; i++)
            spares.Push(new T());
    }
}
