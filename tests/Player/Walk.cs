namespace Player;

/// <summary>Brings the squad somewhere with the stick, and round whatever stands in its way.</summary>
internal sealed class Walk(Finger finger)
{
    /// <summary>Seconds after which somebody notices that he stands before a wall, and for which he then goes along it.</summary>
    private const float Patience = 0.5f, Detour = 0.9f;

    private const float StuckSpeed = 1.2f, SlowsDownFrom = 1.5f;

    private Vector3 last;
    private double lastCheck, detourEnds;
    private float side = 1;

    /// <summary>False once it is there.</summary>
    public bool Go(Vector3 from, Vector3 to, float near)
    {
        var way = new Vector2(to.X - from.X, to.Z - from.Z);
        var distance = way.Length();
        if (distance <= near)
        {
            finger.Lift();
            lastCheck = Clock.Seconds;
            return false;
        }
        way /= distance;
        NoticeWalls(from);
        if (Clock.Seconds < detourEnds)
            way = Vector2.Normalize(new Vector2(way.Y, -way.X) * side + way * 0.3f);
        finger.Steer(way * Math.Clamp(distance / SlowsDownFrom, 0.4f, 1));
        return true;
    }

    private void NoticeWalls(Vector3 from)
    {
        var seconds = (float)(Clock.Seconds - lastCheck);
        if (seconds < Patience)
            return;
        if (seconds < 2 * Patience && Vector3.Distance(from, last) < StuckSpeed * seconds && Clock.Seconds >= detourEnds)
        {
            detourEnds = Clock.Seconds + Detour;
            side = -side;
        }
        (last, lastCheck) = (from, Clock.Seconds);
    }
}
