namespace Engine;

/// <summary>Many small pieces, each a little different: debris, shells, sparks, coins out of a chest.</summary>
public sealed class Scatter : SoundLayer
{
    /// <summary>Makes a piece from a number between 0 and 1.</summary>
    public required Func<double, SoundLayer> Of { get; init; }
    public int Count { get; init; } = 8;

    /// <summary>Seconds over which they fall; most fall early.</summary>
    public double Over { get; init; } = 0.5;

    /// <summary>Decibels that the last is softer than the first.</summary>
    public double Fade { get; init; } = 12;

    internal override double End => At + Over + Math.Max(Of(0).End, Of(1).End);

    internal override void AddTo(Rendering rendering)
    {
        var grains = rendering.Grains;
        for (var i = 0; i < Count; i++)
        {
            var along = (i + grains.Between(0, 0.9)) / Count;
            var piece = rendering.Within(At + Over * Math.Pow(along, 1.4), Level - Fade * along - grains.Between(0, 4), Wide * grains.Next());
            Of(grains.Between(0, 1)).AddTo(piece);
        }
    }
}
