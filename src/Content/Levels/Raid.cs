namespace Content;

/// <summary>
/// Enemies who come down beside the road now and then while a wave is running, and belong to none. They walk to the road first.
/// The larger a party, the more often its kind comes:
/// <c>new(Seconds: (15, 25), Count: (2, 3), [3 * Riflemen, 1 * Shotgunners], (-8, 20), (9, 16))</c>
/// </summary>
/// <param name="Seconds">between two raids</param>
/// <param name="Count">of one raid</param>
public sealed record Raid((float Least, float Most) Seconds, (int Least, int Most) Count, Party[] Who, params (float X, float Z)[] Places)
{
    /// <summary>Metres: half of the ground on which they come down.</summary>
    public static readonly Vector3 Spread = new(1.4f, 0, 1.4f);

    internal SpawnUnitInRandomPlaceController Build(WaveController waves, BattleMap map, List<Node>[] lanes, Node level) => new()
    {
        waveController = waves, isNeedSpecialDelayBeforeFirstEnemy = true, delayBeforeFirstEnemy = 2 * Seconds.Least, // the squad must find its feet
        minMaxDelayBetweenSpawn = new(Seconds.Least, Seconds.Most), minMaxEnemyCount = new(Count.Least, Count.Most + 1),
        enemyByWeights = [.. Who.Select(static party => new SpawnUnitInRandomPlaceController.EnemyByWeight { unit = party.Foe.Unit, weight = party.Count })],
        spawnInfos = [.. Places.Select(place => Open(new Vector2(place.X, place.Z), map, lanes, level))],
    };

    private static SpawnUnitInRandomPlaceController.SpawnPlaceInfo Open(Vector2 place, BattleMap map, List<Node>[] lanes, Node level)
    {
        var road = map.Join(place);
        return new()
        {
            spawnPlace = Mark(place, level), spawnBorders = Spread, pointsForEnemies = [Mark(road.Point, level), .. lanes[road.Lane][road.Next..]],
        };
    }

    private static Node Mark(Vector2 place, Node level)
    {
        var node = new Node("Raid") { LocalPosition = new Vector3(place.X, 0, place.Y) };
        level.Children.Add(node);
        return node;
    }
}
