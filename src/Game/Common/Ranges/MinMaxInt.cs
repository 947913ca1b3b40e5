namespace Game;

public sealed class MinMaxInt(int minValue, int maxValue) : MinMaxType<int>(minValue, maxValue)
{
    public MinMaxInt() : this(0, 0) { }

    /// <summary>Never the upper end, unless both are equal.</summary>
    public int RandomValue() => minValue <= maxValue ? Dice.Game.Between(minValue, maxValue) : Dice.Game.Between(maxValue + 1, minValue + 1);

    public int Delta() => maxValue - minValue;

    public int Clamp(int value) => value < minValue ? minValue : value > maxValue ? maxValue : value;

    public bool IsContain(int value) => minValue <= value && value <= maxValue;

    public void Add(int value)
    {
        minValue += value;
        maxValue += value;
    }
}
