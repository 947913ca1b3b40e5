namespace Engine;

/// <summary>
/// A name by which a game tells its figures what goes on, kept as a number.
/// Write <c>static readonly Parameter Running = "IsRunning";</c> once and use that.
/// </summary>
public readonly struct Parameter : IEquatable<Parameter>
{
    private static readonly Dictionary<string, int> numbers = [];
    private static readonly Lock numbersLock = new();

    private Parameter(int number) => Number = number;

    /// <summary>0 is none.</summary>
    internal int Number { get; }

    public static implicit operator Parameter(string name)
    {
        lock (numbersLock)
        {
            if (!numbers.TryGetValue(name, out var number))
                numbers[name] = number = numbers.Count + 1;
            return new Parameter(number);
        }
    }

    public bool Equals(Parameter other) => Number == other.Number;
    public override bool Equals(object? other) => other is Parameter parameter && Equals(parameter);
    public override int GetHashCode() => Number;
}
