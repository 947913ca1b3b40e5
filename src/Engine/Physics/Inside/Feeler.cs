namespace Engine;

/// <summary>A trigger as it feels others: an upright box with round edges, which may also be a ball or a capsule.</summary>
internal struct Feeler
{
    /// <summary>0 for a free place.</summary>
    public int Collider;
    public uint Met;
    public float X, Z, Low, High, HalfX, HalfZ, Cos, Sin, Radius;
    /// <summary>Its shape is only surrounded here: whoever is found must be looked at more closely.</summary>
    public bool IsRough;

    public void Take(in Solid solid)
    {
        (X, Z, Radius) = (solid.Centre.X, solid.Centre.Z, solid.Radius);
        var half = MathF.Abs(solid.Line.Y);
        (HalfX, HalfZ, Cos, Sin) = (0, 0, 1, 0);
        IsRough = false;
        if (solid.Form == Form.Box && solid.Y is { X: 0, Z: 0 })
        {
            half = solid.Half.Y;
            (HalfX, HalfZ, Cos, Sin) = (solid.Half.X, solid.Half.Z, solid.X.X, -solid.X.Z);
        }
        else if (!solid.IsUprightRound)
        {
            Surround(solid.Extent);
            return;
        }
        (Low, High) = (solid.Centre.Y - half, solid.Centre.Y + half);
    }

    public void Surround(in Extent room)
    {
        var centre = (room.Min + room.Max) / 2;
        (X, Z, Low, High, Radius) = (centre.X, centre.Z, centre.Y, centre.Y, Vector3.Distance(centre, room.Max));
        (HalfX, HalfZ, Cos, Sin, IsRough) = (0, 0, 1, 0, true);
    }
}
