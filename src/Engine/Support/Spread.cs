namespace Engine;

/// <summary>Something between two ends, drawn anew for each use. Written as one number or as a pair.</summary>
public readonly record struct Spread(float Low, float High)
{
    public static implicit operator Spread(float both) => new(both, both);
    public static implicit operator Spread((float Low, float High) ends) => new(ends.Low, ends.High);

    public float Draw(Dice dice) => dice.Between(Low, High);
}
