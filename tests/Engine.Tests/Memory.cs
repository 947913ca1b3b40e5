namespace Engine.Tests;

public static class Memory
{
    private const int Runs = 3;

    /// <summary>
    /// Bytes that this work allocates each time. While other threads leave garbage, the runtime counts some that nobody took, and spares are made
    /// once for all: so the cheapest of a few runs is the true one.
    /// </summary>
    public static long CostOf(Action work)
    {
        var least = long.MaxValue;
        for (var run = 0; run < Runs && least > 0; run++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            work();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
