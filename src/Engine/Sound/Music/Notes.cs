using System.Globalization;

namespace Engine;

/// <summary>Names and pitches of notes. 60 is the middle C, C4.</summary>
public static class Notes
{
    private const string Letters = "C D EF G A B";

    public static double Hertz(int note) => 440 * Ratio(note - 69);

    /// <summary>By how much so many semitones raise a pitch.</summary>
    public static double Ratio(double semitones) => Math.Pow(2, semitones / 12);

    /// <summary>Reads "Bb3" as 58.</summary>
    public static int Read(string name)
    {
        var tone = Tone(name, out var length);
        if (!int.TryParse(name.AsSpan(length), NumberStyles.Integer, CultureInfo.InvariantCulture, out var octave))
            throw new FormatException($"The note \"{name}\" does not end with its octave, as C4 does.");
        return tone + 12 * (octave + 1);
    }

    /// <summary>The tone within its octave, from 0 for C, and how many letters name it.</summary>
    internal static int Tone(string name, out int length)
    {
        var tone = Letters.IndexOf(char.ToUpperInvariant(name[0]));
        if (tone < 0 || name[0] == ' ')
            throw new FormatException($"\"{name}\" does not begin with a note from A to G.");
        length = name.Length > 1 && name[1] is '#' or 'b' ? 2 : 1;
        return length == 1 ? tone : tone + (name[1] == '#' ? 1 : -1);
    }
}
