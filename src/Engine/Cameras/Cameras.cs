namespace Engine;

public static class Cameras
{
    private static readonly List<Camera> all = [];

    static Cameras() => App.AtReset(all.Clear);

    /// <summary>All that are on, in the order in which they draw.</summary>
    public static IReadOnlyList<Camera> All => all;

    /// <summary>The first that draws on the screen. A scene may have none.</summary>
    public static Camera? Main => all.Find(static camera => camera.Target is null);

    internal static void Step() { }

    internal static void Add(Camera camera)
    {
        var place = all.FindIndex(other => other.Order > camera.Order);
        all.Insert(place < 0 ? all.Count : place, camera);
    }

    internal static void Remove(Camera camera) => all.Remove(camera);
}
