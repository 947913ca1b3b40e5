namespace Game;

public sealed class MinMaxVector3(Vector3 minValue, Vector3 maxValue) : MinMaxType<Vector3>(minValue, maxValue)
{
    public MinMaxVector3() : this(default, default) { }

    public float Distance() => Vector3.Distance(minValue, maxValue);

    public Vector3 ValueBetween(float factor) => Vector3.Lerp(minValue, maxValue, Math.Clamp(factor, 0, 1));

    /// <summary>Each part is drawn on its own.</summary>
    public Vector3 RandomValue() => new(
        Dice.Game.Between(minValue.X, maxValue.X), Dice.Game.Between(minValue.Y, maxValue.Y), Dice.Game.Between(minValue.Z, maxValue.Z));
}
