namespace Game;

/// <summary>Ways along straight lines from point to point.</summary>
public static class PathHelper
{
    public static float AllPositionDistance(IReadOnlyList<Vector3> positions)
    {
        var distance = 0f;
        for (var i = 1; i < positions.Count; i++)
            distance += Vector3.Distance(positions[i], positions[i - 1]);
        return distance;
    }

    /// <param name="index">the point that lies ahead</param>
    public static Vector3 PositionByTime(IReadOnlyList<Vector3> positions, float time, float speed, out int index)
    {
        index = 0;
        if (time <= 0)
            return positions[0];
        var left = time * speed;
        for (var i = 1; i < positions.Count; i++)
        {
            var way = positions[i] - positions[i - 1];
            var length = way.Length();
            index = i;
            if (length >= left)
                return positions[i - 1] + way.ToDirection() * left;
            left -= length;
        }
        return positions[^1];
    }
}
