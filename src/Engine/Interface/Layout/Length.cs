namespace Engine;

/// <summary>
/// A width or height: canvas units, a share of the parent or of the screen, or what the content wants; and units more or less:
/// <c>300</c>, <c>Length.Full - 48</c>, <c>Length.Fit + 40</c>.
/// </summary>
public readonly record struct Length(float Share, float Units, bool Fits = false, bool IsOfScreen = false)
{
    /// <summary>In a row or column: all that the others leave.</summary>
    public static readonly Length Full = new(1, 0);

    public static readonly Length Half = new(0.5f, 0);

    /// <summary>All of the screen, whatever it lies in.</summary>
    public static readonly Length Screen = new(1, 0, IsOfScreen: true);

    /// <summary>As large as its text, picture or children.</summary>
    public static readonly Length Fit = new(0, 0, true);

    public static implicit operator Length(float units) => new(0, units);
    public static Length operator -(Length length, float units) => length with { Units = length.Units - units };
    public static Length operator +(Length length, float units) => length with { Units = length.Units + units };
}
