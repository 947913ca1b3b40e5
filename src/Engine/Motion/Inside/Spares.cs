namespace Engine;

/// <summary>Cores that wait for their next life.</summary>
internal static class Spares<T> where T : TweenCore, new()
{
    private static readonly Stack<T> spares = new();

    public static T Take() => spares.TryPop(out var spare) ? spare : new T();

    public static void Give(T spare) => spares.Push(spare);
}
