namespace Player;

/// <summary>Where to wait for a wave, as the arrows on the roads tell.</summary>
internal sealed partial class Commander
{
    /// <summary>Metres before the base: where he likes to meet them, and the last line, however wide the roads are apart.</summary>
    private const float MeetsThem = 24, LastLine = 9;

    /// <summary>Metres beside him within which nobody gets past.</summary>
    private const float Reach = 7;

    /// <summary>Seconds of a wave in which nobody can be near the base yet: time to meet those on one of the roads.</summary>
    private const double Sally = 14;

    private double waveBegan;

    /// <summary>On the road. Between several ones, as far out as they can all be held from one place.</summary>
    private Vector3 Post(SaveBaseLevel level, out bool isBetweenRoads)
    {
        var waves = level.WaveController;
        var next = waves.SpawnedInWaveUnits.Count > 0 ? waves.NextWaveIndex - 1 : waves.NextWaveIndex;
        var columns = waves.WaveInfos[Math.Clamp(next, 0, waves.WavesCount - 1)].miniWaves;
        var onFoot = columns.FindAll(static column => column.spawnSequence[0].placedUnit is null); // whoever lands from a boat joins them
        var roads = onFoot.ConvertAll(static column => column.pointsForEnemyMove);
        isBetweenRoads = roads.Exists(road => road != roads[0]) && Clock.Seconds > waveBegan + Sally;
        if (!isBetweenRoads)
            return PointOn(roads[0], MeetsThem);
        for (var far = MeetsThem; ; far--)
        {
            var middle = Vector3.Zero;
            foreach (var road in roads)
                middle += PointOn(road, far) / roads.Count;
            if (far <= LastLine || roads.TrueForAll(road => Vector3.Distance(PointOn(road, far), middle) <= Reach))
                return middle;
        }
    }

    /// <summary>Whoever runs out to meet those on one road lets the others pass.</summary>
    private bool IsBeyondPost(SaveBaseLevel level, Vector3 place, out Vector3 post)
    {
        post = Post(level, out var isBetweenRoads);
        return isBetweenRoads && place.Z > post.Z;
    }

    private static Vector3 PointOn(List<Node> road, float far)
    {
        for (var i = road.Count - 1; i > 0; i--)
        {
            var (near, next) = (road[i].Position, road[i - 1].Position);
            if (next.Z >= far)
                return Vector3.Lerp(near, next, (far - near.Z) / (next.Z - near.Z));
        }
        return road[0].Position;
    }
}
