namespace Engine;

/// <summary>A trigger as it feels others: an upright box with round edges, which may also be a ball or a capsule.</summary>
internal struct Feeler
{
    public float X, Z, Low, High, HalfX, HalfZ, Cos, Sin, Radius;
    /// <summary>Its shape is only surrounded here: whoever is found must be looked at more closely.</summary>
    public bool IsRough;

    public void Take(in Solid solid)
    {
        X = solid.Centre.X;
        Z = solid.Centre.Z;
        Radius = solid.Radius;
        var half = MathF.Abs(solid.Line.Y);
        HalfX = 0;
        HalfZ = 0;
        Cos = 1;
        Sin = 0;
        IsRough = false;
        if (solid.Form == Form.Box && solid.Y is { X: 0, Z: 0 })
        {
            half = solid.Half.Y;
            HalfX = solid.Half.X;
            HalfZ = solid.Half.Z;
            Cos = solid.X.X;
            Sin = -solid.X.Z;
        }
        else if (!solid.IsUprightRound)
        {
            Surround(solid.Extent);
            return;
        }
        Low = solid.Centre.Y - half;
        High = solid.Centre.Y + half;
    }

    public void Surround(in Extent room)
    {
        var centre = (room.Min + room.Max) / 2;
        X = centre.X;
        Z = centre.Z;
        Low = centre.Y;
        High = centre.Y;
        Radius = Vector3.Distance(centre, room.Max);
        HalfX = 0;
        HalfZ = 0;
        Cos = 1;
        Sin = 0;
        IsRough = true;
    }
}
