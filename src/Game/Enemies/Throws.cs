namespace Game;

public static class Throws
{
    /// <summary>Each is long over when its turn comes again.</summary>
    private static readonly Path[] paths = new Path[64];
    private static int last;

    /// <summary>Through the air in a bow.</summary>
    /// <param name="rise">metres by which the bow is drawn up in the middle</param>
    public static Tween Throw(this Node node, Vector3 end, float rise, float seconds)
    {
        last = (last + 1) % paths.Length;
        var path = paths[last] ??= new Path();
        var start = node.Position;
        var top = (start + end) / 2 + Vector3.UnitY * rise;
        return node.Follow(path.Bezier(start, end, top, top, samples: 10), seconds);
    }
}
