namespace Content;

/// <summary>A field with rows of one plant, turned by so many degrees. Soldiers walk through it.</summary>
public readonly record struct Crop(Model Plant, float X, float Z, float Width, float Length, float Yaw = 0)
{
    private const float BetweenRows = 0.62f, BetweenPlants = 0.5f;

    /// <summary>Its middle line, from end to end of the ploughed earth.</summary>
    public (Vector2 From, Vector2 To) Middle
    {
        get
        {
            var half = Along * MathF.Max(0, (Length - Width) / 2);
            return (new Vector2(X, Z) - half, new Vector2(X, Z) + half);
        }
    }

    private Vector2 Along
    {
        get
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Yaw));
            return new Vector2(sine, cosine);
        }
    }

    public IEnumerable<Vector2> Places()
    {
        var (along, across) = (Along, new Vector2(Along.Y, -Along.X));
        for (var aside = (BetweenRows - Width) / 2; aside < Width / 2; aside += BetweenRows)
        {
            for (var ahead = (BetweenPlants - Length) / 2; ahead < Length / 2; ahead += BetweenPlants)
                yield return new Vector2(X, Z) + across * aside + along * ahead;
        }
    }
}
