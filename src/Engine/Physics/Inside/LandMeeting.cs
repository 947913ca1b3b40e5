namespace Engine;

/// <summary>Where solids stand on open ground: balls with their lowest point, capsules with both ends, boxes with their corners.</summary>
internal static class LandMeeting
{
    public static int WithRound(in Solid round, in Solid land, float reach, Span<ContactSpot> spots)
    {
        var count = WithBall(round.Centre - round.Line, round.Radius, land, reach, spots, 0);
        return round.Line == Vector3.Zero ? count : WithBall(round.Centre + round.Line, round.Radius, land, reach, spots, count);
    }

    public static int WithBox(in Solid box, in Solid land, float reach, Span<ContactSpot> spots)
    {
        var count = 0;
        for (var corner = 0; corner < 8; corner++)
        {
            var own = new Vector3((corner & 1) == 0 ? -1 : 1, (corner & 2) == 0 ? -1 : 1, (corner & 4) == 0 ? -1 : 1) * box.Half;
            count = WithBall(box.Centre + box.ToWorld(own), 0, land, reach, spots, count);
        }
        return count;
    }

    private static int WithBall(in Vector3 middle, float radius, in Solid land, float reach, Span<ContactSpot> spots, int count)
    {
        if (!land.Land!.Under(middle - land.Centre, out var height, out var normal) || height - radius > reach)
            return count;
        spots[count] = new ContactSpot { Normal = -normal, Gap = height - radius, Point = middle - normal * height };
        return count + 1;
    }
}
