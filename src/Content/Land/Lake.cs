namespace Content;

/// <summary>Still water; the radius counts along x, and stretch makes it longer along z.</summary>
/// <param name="IsFrozen">It is covered with ice on which one can walk, for a while.</param>
public readonly record struct Lake(float X, float Z, float Radius, float Stretch = 1, bool IsFrozen = false)
{
    /// <summary>Metres to the shore; below 0 in the water.</summary>
    public float Distance(float x, float z)
    {
        var aside = new Vector2(x - X, (z - Z) / Stretch);
        var direction = MathF.Atan2(aside.Y, aside.X);
        var bays = 1 + 0.13f * MathF.Sin(direction * 2 + X) + 0.08f * MathF.Sin(direction * 5 + Z);
        return aside.Length() - Radius * bays;
    }
}
