namespace Engine;

/// <summary>All running routines, in the order in which they began.</summary>
internal static class Routines
{
    private static readonly List<Routine> running = [];

    public static void Add(Routine routine) => running.Add(routine);

    public static void Step() => Advance(frameEnd: false);

    public static void EndFrame()
    {
        Advance(frameEnd: true);
        running.RemoveAll(static routine => routine.IsDone);
    }

    public static void Clear() => running.Clear();

    private static void Advance(bool frameEnd)
    {
        var count = running.Count; // who begins meanwhile has run its first piece already
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (!routine.IsDone && routine.WaitsForFrameEnd == frameEnd)
                routine.Advance();
        }
    }
}
