namespace Engine;

/// <summary>Who looks at the world, and who would like to.</summary>
public static class Cameras
{
    private static readonly List<Camera> all = [];
    private static readonly List<VirtualCamera> wishes = [];
    private static readonly List<CameraBrain> brains = [];
    private static long turns;

    static Cameras() => App.AtReset(Clear);

    /// <summary>All that are on, in the order in which they draw.</summary>
    public static IReadOnlyList<Camera> All => all;

    /// <summary>The first that draws on the screen. A scene may have none.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in all)
            {
                if (camera.Target is null)
                    return camera;
            }
            return null;
        }
    }

    /// <summary>Edges count as inside, and without a camera everything does. Whether the point lies in front is not asked.</summary>
    /// <param name="rim">so much of the screen on each side does not count: a share of it</param>
    public static bool IsOnScreen(Vector3 world, float rim = 0) =>
        Main?.ToView(world) is not { } seen || (seen.X >= rim && seen.X <= 1 - rim && seen.Y >= rim && seen.Y <= 1 - rim);

    /// <summary>The virtual camera with the highest priority; among equals the one switched on last.</summary>
    internal static VirtualCamera? Chosen
    {
        get
        {
            VirtualCamera? best = null;
            foreach (var wish in wishes)
            {
                if (best is null || (wish.Priority, wish.Turn).CompareTo((best.Priority, best.Turn)) > 0)
                    best = wish;
            }
            return best;
        }
    }

    internal static void Step()
    {
        for (var i = brains.Count - 1; i >= 0; i--)
        {
            try
            {
                brains[i].Step();
            }
            catch (Exception error)
            {
                Log.Error("A change of cameras failed.", error);
            }
        }
    }

    internal static void Add(Camera camera)
    {
        var place = all.FindIndex(other => other.Order > camera.Order);
        all.Insert(place < 0 ? all.Count : place, camera);
    }

    internal static void Remove(Camera camera) => all.Remove(camera);

    internal static void Add(CameraBrain brain) => brains.Add(brain);

    internal static void Remove(CameraBrain brain) => brains.Remove(brain);

    /// <summary>Gives out the number of its turn.</summary>
    internal static long Add(VirtualCamera wish)
    {
        wishes.Add(wish);
        return ++turns;
    }

    internal static void Remove(VirtualCamera wish) => wishes.Remove(wish);

    private static void Clear()
    {
        all.Clear();
        wishes.Clear();
        brains.Clear();
    }
}
