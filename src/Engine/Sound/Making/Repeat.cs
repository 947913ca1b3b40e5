namespace Engine;

/// <summary>The same thing again and again in strict time: shots of a fast gun, blades of a rotor, a carpenter's hammer.</summary>
public sealed class Repeat : SoundLayer
{
    /// <summary>Makes the layer of each beat from its number.</summary>
    public required Func<int, SoundLayer> Of { get; init; }
    public int Count { get; init; } = 4;

    /// <summary>Seconds between beats.</summary>
    public double Every { get; init; } = 0.1;

    /// <summary>Seconds that a beat may come late.</summary>
    public double Loose { get; init; } = 0.001;

    internal override double End => At + Every * Count + Of(0).End;

    internal override void AddTo(Rendering rendering)
    {
        for (var i = 0; i < Count; i++)
        {
            var late = Loose * rendering.Grains.Between(0, 2);
            Of(i).AddTo(rendering.Within(At + Every * i + late, Level - rendering.Grains.Between(0, 2), Pan));
        }
    }
}
