namespace Engine;

/// <summary>
/// Cores and calls that wait for their next life. When none is left, as many more are made as there are, up to a number:
/// so a battle soon has all that it will ever need, and not much more.
/// </summary>
internal static class Spares<T> where T : class, new()
{
    private const int MostAtOnce = 64;

    private static readonly Stack<T> spares = new();
    private static int made;

    public static T Take()
    {
        if (spares.Count == 0)
            Make(Math.Clamp(made, 1, MostAtOnce));
        return spares.Pop();
    }

    public static void Give(T spare) => spares.Push(spare);

    private static void Make(int count)
    {
        made += count;
        for (var i = 0; i < count; i++)
            spares.Push(new T());
    }
}
