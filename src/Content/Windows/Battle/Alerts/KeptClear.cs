namespace Content;

/// <summary>Something in the world that the player reads or looks for. As long as the marks of a wave wait, none of them lies over it.</summary>
internal abstract class KeptClear : Component
{
    /// <summary>Canvas units from the middle of a mark within which it covers things.</summary>
    private const float Across = 130, Up = 85;

    private static readonly List<KeptClear> all = [];

    static KeptClear() => App.AtReset(all.Clear);

    /// <summary>None while there is nothing to see.</summary>
    protected abstract Vector3? SeenAt { get; }

    /// <param name="mark">its place, from the middle of the canvas</param>
    public static bool IsUnder(Vector2 mark, Camera camera)
    {
        foreach (var thing in all)
        {
            if (thing.SeenAt is not { } place)
                continue;
            var way = camera.ToCanvas(place) - View.CanvasSize / 2 - mark;
            if (MathF.Abs(way.X) < Across && MathF.Abs(way.Y) < Up)
                return true;
        }
        return false;
    }

    protected override void Enable() => all.Add(this);

    protected override void Disable() => all.Remove(this);
}
