namespace Game;

public sealed class MinMaxValue(float minValue, float maxValue) : MinMaxType<float>(minValue, maxValue)
{
    public MinMaxValue() : this(0, 0) { }

    /// <param name="isInt">A whole number without the upper end.</param>
    public float RandomValue(bool isInt = false) =>
        isInt ? Dice.Game.Between((int)minValue, (int)maxValue) : Dice.Game.Between(minValue, maxValue);

    public float Delta() => maxValue - minValue;

    /// <summary>Where in the range a value lies, from 0 to 1.</summary>
    public float GetFactor(float value) => minValue == maxValue ? 0 : Math.Clamp((value - minValue) / (maxValue - minValue), 0, 1);

    public float ValueBetween(float factor) => minValue + Math.Clamp(factor, 0, 1) * (maxValue - minValue);

    public float Clamp(float value) => value < minValue ? minValue : value > maxValue ? maxValue : value;

    public bool IsContain(float value) => minValue <= value && value <= maxValue;

    public void Add(float value)
    {
        minValue += value;
        maxValue += value;
    }
}
