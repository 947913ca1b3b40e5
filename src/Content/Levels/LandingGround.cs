namespace Content;

/// <summary>Where a column comes down, at the beginning of its way: so far apart that no canopy flickers in another.</summary>
/// <param name="aside">columns that come down on its left; below 0 on its right</param>
/// <param name="turn">the row in which the first who needs room comes down; null if no other column here brings anybody like him</param>
internal sealed class LandingGround(List<Node> way, int begins, float aside, int? turn, Node level)
{
    /// <summary>Metres: the width of a canopy, and the length of a tank. And the seconds that a canopy takes to the ground.</summary>
    private const float Apart = 2.8f, Hull = 3.3f, Descent = 3;

    private readonly List<Node> rows = [];
    private int next, nextWide = turn ?? 0;

    /// <summary>From there to the base.</summary>
    public List<Node> Way { get; } = way[begins..];

    /// <summary>
    /// Who needs room goes on from where he comes down: on the way to the middle, he would be in the way of the next. Where it is crowded, each comes down
    /// behind the one before, in the middle of the column.
    /// </summary>
    /// <param name="side">metres beside the lane that he keeps</param>
    /// <returns>no way for those who take that of the column</returns>
    public (Node Place, List<Node>? Way) Next(Foe foe, float side)
    {
        if (!foe.NeedsRoom)
            return (Row(next++ % Math.Max(1, (int)MathF.Ceiling(Descent / foe.Gap))), null); // until somebody else comes down
        var isCrowded = turn is not null;
        var shift = isCrowded && side < SpawnInfo.NoOffset ? -side : 0;
        return (Mark(isCrowded ? nextWide++ * Hull : 0, shift), [Mark(0, shift), .. Way[1..]]);
    }

    private Node Row(int row)
    {
        while (rows.Count <= row)
            rows.Add(Mark(rows.Count * Apart));
        return rows[row];
    }

    /// <param name="behind">metres back on the way that they have behind them</param>
    private Node Mark(float behind, float shift = 0)
    {
        var start = way[begins].LocalPosition;
        if (behind == 0 && aside == 0 && shift == 0)
            return way[begins];
        var back = (begins > 0 ? way[begins - 1].LocalPosition - start : start - way[begins + 1].LocalPosition).ToDirection();
        var place = start + back * behind + Vector3.Cross(back, Vector3.UnitY) * (aside * Apart) + Vector3.UnitX * shift;
        var node = new Node("Landing") { LocalPosition = place };
        level.Children.Add(node);
        return node;
    }
}
