namespace Content;

/// <summary>
/// All who come at the same time: <c>new([12 * Riflemen], [8 * Riflemen, 2 * Kamikazes])</c>. Each list takes the next lane;
/// when there are more lists than lanes, the lanes are used again.
/// </summary>
public sealed class Wave(params Party[][] columns)
{
    private const float BeforeFirst = 1, BeforeNextParty = 1.5f;

    /// <summary>Way points that they have behind them when they appear.</summary>
    public int Begins { get; init; }

    /// <param name="lanes">way points from the enemy's end to the base</param>
    /// <param name="level">where boats wait</param>
    public WaveInfo Build(IReadOnlyList<List<Node>> lanes, Node level) => new()
    {
        miniWaves = [.. columns.Select((column, number) => Build(column, column[0].Flight?.Lay(level) ?? lanes[number % lanes.Count][Begins..], level))],
    };

    private static MiniWave Build(Party[] column, List<Node> lane, Node level)
    {
        var wave = new MiniWave { pointsForEnemyMove = lane };
        foreach (var party in column)
        {
            var foe = party.Foe;
            for (var i = 0; i < party.Count; i++)
            {
                var entry = new SpawnInfo { spawnPosition = lane[0] };
                if (party.Boat is { } boat)
                    entry.placedUnit = boat.Launch(lane, level);
                else
                    entry.unit = foe.Unit;
                entry.delay = i > 0 ? foe.Gap : wave.spawnSequence.Count > 0 ? BeforeNextParty : BeforeFirst;
                if (foe.Sides.Length > 0 && party.Count > 1)
                    entry.customMoveXOffset = foe.Sides[i % foe.Sides.Length];
                wave.spawnSequence.Add(entry);
            }
        }
        return wave;
    }
}
