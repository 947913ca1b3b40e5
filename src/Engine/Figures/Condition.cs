namespace Engine;

/// <summary>Asks whether a parameter lies between two numbers. A name alone asks whether it is on.</summary>
public readonly record struct Condition(Parameter Parameter, float Low, float High)
{
    private const float On = 0.5f; // flags are kept as 0 and 1

    public static implicit operator Condition(string flag) => new(flag, On, float.MaxValue);

    public static Condition Not(Parameter flag) => new(flag, float.MinValue, On);
    public static Condition Is(Parameter number, float value) => new(number, value - 0.01f, value + 0.01f);
    public static Condition Above(Parameter number, float value) => new(number, value, float.MaxValue);
    public static Condition Below(Parameter number, float value) => new(number, float.MinValue, value);
}
