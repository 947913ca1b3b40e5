namespace Engine;

/// <summary>A place where two solids touch or nearly do. The normal points from the first to the second.</summary>
internal struct ContactSpot
{
    private Vector4 point, normal;

    public Vector3 Point { readonly get => point.AsVector3(); set => point = value.AsVector4(); }
    public Vector3 Normal { readonly get => normal.AsVector3(); set => normal = value.AsVector4(); }
    /// <summary>Metres between them; negative where they overlap.</summary>
    public float Gap;
}

/// <summary>Where two solids meet.</summary>
internal static class Meeting
{
    public const int MostSpots = 8;

    public static bool Overlap(in Solid one, in Solid other)
    {
        if (one.Form == Form.Round && other.Form == Form.Round)
        {
            var reach = one.Radius + other.Radius;
            return Way(one, other, out _).LengthSquared() <= reach * reach;
        }
        Span<ContactSpot> spots = stackalloc ContactSpot[MostSpots];
        return Find(one, other, 0, spots) > 0;
    }

    /// <summary>Writes down the places that are closer than the reach.</summary>
    public static int Find(in Solid one, in Solid other, float reach, Span<ContactSpot> spots)
    {
        if (one.Form > other.Form)
            return Turned(Find(other, one, reach, spots), spots);
        if (one.Form == Form.Round)
        {
            return other.Form switch
            {
                Form.Round => Rounds(one, other, reach, out spots[0]) ? 1 : 0,
                Form.Box => RoundAndBox(one, other, reach, spots),
                _ => LandMeeting.WithRound(one, other, reach, spots),
            };
        }
        return other.Form == Form.Box ? BoxMeeting.Find(one, other, reach, spots) : LandMeeting.WithBox(one, other, reach, spots);
    }

    /// <summary>The closest place alone, for solids that will not turn there. False beyond the reach.</summary>
    public static bool FindClosest(in Solid one, in Solid other, float reach, out ContactSpot closest)
    {
        if (one.IsUprightRound && other.IsUprightRound)
            return Rounds(one, other, reach, out closest);
        if (one.IsUprightRound && other.IsUprightBox)
            return UprightRoundAndBox(one, other, reach, out closest);
        if (!one.IsUprightBox || !other.IsUprightRound)
            return FindClosestOfMany(one, other, reach, out closest);
        var isNear = UprightRoundAndBox(other, one, reach, out closest);
        closest.Normal = -closest.Normal;
        return isNear;
    }

    private static bool FindClosestOfMany(in Solid one, in Solid other, float reach, out ContactSpot closest)
    {
        Span<ContactSpot> spots = stackalloc ContactSpot[MostSpots];
        var count = Find(one, other, reach, spots);
        closest = spots[0];
        foreach (ref readonly var spot in spots[..count])
        {
            if (spot.Gap < closest.Gap)
                closest = spot;
        }
        return count > 0;
    }

    public static int Turned(int count, Span<ContactSpot> spots)
    {
        for (var spot = 0; spot < count; spot++)
            spots[spot].Normal = -spots[spot].Normal;
        return count;
    }

    private static bool Rounds(in Solid one, in Solid other, float reach, out ContactSpot spot)
    {
        var way = Way(one, other, out var from);
        var square = way.LengthSquared();
        reach += one.Radius + other.Radius;
        if (square > reach * reach)
        {
            spot = default;
            return false;
        }
        var distance = MathF.Sqrt(square);
        var normal = distance > 1e-5f ? way / distance : Vector3.UnitX;
        var gap = distance - one.Radius - other.Radius;
        spot = new ContactSpot { Normal = normal, Gap = gap, Point = from + normal * (one.Radius + gap / 2) };
        return true;
    }

    /// <summary>From the line inside one round solid to that inside the other, where they are closest.</summary>
    private static Vector3 Way(in Solid one, in Solid other, out Vector3 from)
    {
        var way = other.Centre - one.Centre;
        from = one.Centre;
        if (one.IsUprightRound && other.IsUprightRound) // nearly all of a crowd
        {
            var half = MathF.Abs(one.Line.Y);
            from.Y += float.ClampNative(way.Y, -half, half);
            way.Y = MathF.CopySign(float.MaxNative(0, MathF.Abs(way.Y) - half - MathF.Abs(other.Line.Y)), way.Y);
            return way;
        }
        var (s, t) = Closest(one.Centre, one.Line, other.Centre, other.Line);
        from += one.Line * s;
        return other.Centre + other.Line * t - from;
    }

    /// <summary>Where two lines, given by middle and half, come closest: as shares of their halves.</summary>
    public static (float S, float T) Closest(in Vector3 one, in Vector3 half, in Vector3 other, in Vector3 otherHalf)
    {
        const float Short = 1e-8f;
        var way = one - other;
        var a = half.LengthSquared();
        var b = otherHalf.LengthSquared();
        var both = Vector3.Dot(half, otherHalf);
        var along = Vector3.Dot(half, way);
        var otherAlong = Vector3.Dot(otherHalf, way);
        var spread = a * b - both * both;
        var s = spread > Short ? float.ClampNative((both * otherAlong - b * along) / spread, -1, 1) : 0;
        var t = b > Short ? float.ClampNative((s * both + otherAlong) / b, -1, 1) : 0;
        s = a > Short ? float.ClampNative((t * both - along) / a, -1, 1) : 0;
        return (s, t);
    }

    private static bool UprightRoundAndBox(in Solid round, in Solid box, float reach, out ContactSpot spot)
    {
        var middle = box.ToOwn(round.Centre - box.Centre);
        var half = MathF.Abs(round.Line.Y);
        middle.Y = float.ClampNative(float.ClampNative(middle.Y, -box.Half.Y, box.Half.Y), middle.Y - half, middle.Y + half);
        return BallAndBox(middle, round.Radius, box, reach, out spot);
    }

    private static int RoundAndBox(in Solid round, in Solid box, float reach, Span<ContactSpot> spots)
    {
        var middle = box.ToOwn(round.Centre - box.Centre);
        if (round.Line == Vector3.Zero)
            return BallAndBox(middle, round.Radius, box, reach, out spots[0]) ? 1 : 0;
        var line = box.ToOwn(round.Line);
        var count = 0;
        if (BallAndBox(middle - line, round.Radius, box, reach, out spots[count]))
            count++;
        if (BallAndBox(middle + line, round.Radius, box, reach, out spots[count]))
            count++;
        var nearest = NearestOnLine(middle, line, box.Half);
        if (MathF.Abs(nearest) <= 0.8f && BallAndBox(middle + line * nearest, round.Radius, box, reach, out spots[count]))
            count++;
        return count;
    }

    /// <summary>Along a line the distance to a box has a single valley: its slope tells on which side to go on.</summary>
    private static float NearestOnLine(Vector3 middle, Vector3 line, Vector3 half)
    {
        float Slope(float share)
        {
            var point = middle + line * share;
            return Vector3.Dot(point - Vector3.ClampNative(point, -half, half), line);
        }

        if (Slope(-1) >= 0)
            return -1;
        if (Slope(1) <= 0)
            return 1;
        float from = -1, to = 1;
        for (var halving = 0; halving < 12; halving++)
        {
            var share = (from + to) / 2;
            if (Slope(share) < 0)
                from = share;
            else
                to = share;
        }
        return to;
    }

    private static bool BallAndBox(in Vector3 own, float radius, in Solid box, float reach, out ContactSpot spot)
    {
        var face = Vector3.ClampNative(own, -box.Half, box.Half);
        var away = own - face;
        var square = away.LengthSquared();
        if (square > (radius + reach) * (radius + reach))
        {
            spot = default;
            return false;
        }
        var distance = MathF.Sqrt(square);
        if (distance > 1e-5f)
        {
            away /= distance;
        }
        else // the middle is inside: out by the nearest face
        {
            var room = box.Half - Vector3.Abs(own);
            away = room.X <= room.Y && room.X <= room.Z ? new Vector3(MathF.CopySign(1, own.X), 0, 0)
                : room.Y <= room.Z ? new Vector3(0, MathF.CopySign(1, own.Y), 0)
                : new Vector3(0, 0, MathF.CopySign(1, own.Z));
            distance = -float.MinNative(room.X, float.MinNative(room.Y, room.Z));
            face -= away * distance;
        }
        spot = new ContactSpot { Normal = -box.ToWorld(away), Gap = distance - radius, Point = box.Centre + box.ToWorld(face) };
        return true;
    }
}
