namespace Content;

/// <summary>Lies on a list that is read for a moment: the prices of neighbours, which would stand between its lines, give way.</summary>
internal sealed class GainsInSight(BaseAnimation appear) : Component
{
    /// <summary>Metres from the middle of a list to that of a price: as far as both reach together.</summary>
    private const float Across = 3, Up = 1.8f;

    private static readonly List<GainsInSight> all = [];

    static GainsInSight() => App.AtReset(all.Clear);

    /// <param name="price">where it stands in the world</param>
    public static bool LieOver(Vector3 price)
    {
        foreach (var list in all)
        {
            if (list.Covers(price))
                return true;
        }
        return false;
    }

    protected override void Enable() => all.Add(this);

    protected override void Disable() => all.Remove(this);

    /// <summary>As the player sees it, whom the list faces.</summary>
    private bool Covers(Vector3 price) => appear.IsShow && Vector3.Transform(price - Node.Position, Quaternion.Conjugate(Node.Rotation)) is var way
        && MathF.Abs(way.X) < Across && MathF.Abs(way.Y) < Up;
}
