namespace Game;

/// <summary>A range as records hold it. Nothing keeps the lower end below the upper one.</summary>
public abstract class MinMaxType<T>(T minValue, T maxValue)
{
    public T minValue = minValue;
    public T maxValue = maxValue;
}
