namespace Content;

/// <summary>Something in the world that the player reads or looks for. As long as the marks of a wave wait, none of them lies over it.</summary>
internal abstract class KeptClear : Component
{
    protected static readonly List<KeptClear> all = [];

    static KeptClear() => App.AtReset(all.Clear);

    /// <summary>None while there is nothing to see.</summary>
    protected abstract Vector3? SeenAt { get; }

    /// <summary>Canvas units between its middle and that of a mark within which the mark covers it.</summary>
    protected virtual Vector2 Room => new(130, 85);

    /// <param name="mark">its place, from the middle of the canvas</param>
    public static bool IsUnder(Vector2 mark, Camera camera)
    {
        foreach (var thing in all)
        {
            if (thing.SeenAt is not { } place)
                continue;
            var way = camera.ToCanvas(place) - View.CanvasSize / 2 - mark;
            if (MathF.Abs(way.X) < thing.Room.X && MathF.Abs(way.Y) < thing.Room.Y)
                return true;
        }
        return false;
    }

    protected override void Enable() => all.Add(this);

    protected override void Disable() => all.Remove(this);
}
