namespace Engine;

/// <summary>A value that glides from one to another, fast at first, then stays. A plain number stays put.</summary>
public readonly record struct Glide(double From, double To, double Seconds)
{
    public static implicit operator Glide(double value) => new(value, value, 0);

    public static Glide operator *(Glide glide, double factor) => new(glide.From * factor, glide.To * factor, glide.Seconds);

    internal double At(double seconds)
    {
        if (seconds >= Seconds)
            return To;
        var left = 1 - seconds / Seconds;
        return To * Math.Pow(From / To, left * left);
    }
}
