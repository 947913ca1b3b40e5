namespace Engine;

/// <summary>A chord by its usual name, such as "Dm7", "Bbmaj7", "C7sus" or "F/A".</summary>
internal sealed class Chord
{
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11], ["7sus"] = [0, 5, 7, 10], ["add9"] = [0, 2, 4, 7], ["5"] = [0, 7],
    };

    private readonly HashSet<int> tones;
    private readonly int bass, fifth;

    public Chord(string name)
    {
        var halves = name.Split('/');
        var root = Notes.Tone(halves[0], out var length);
        if (!kinds.TryGetValue(halves[0][length..], out var kind))
            throw new FormatException($"The chord \"{name}\" is of no known kind.");
        tones = kind.Select(step => (root + step + 12) % 12).ToHashSet();
        bass = halves.Length > 1 ? Notes.Tone(halves[1], out _) : root;
        fifth = root + 7;
    }

    /// <summary>Reads "F | Gm7 C7": bars between strokes, chords that share a bar between blanks.</summary>
    public static Chord[][] ReadBars(string text) =>
        [.. text.Split('|').Select(bar => bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(name => new Chord(name)).ToArray())];

    public int Bass(int lowest) => Above(bass, lowest);

    public int Fifth(int lowest) => Above(fifth, lowest);

    /// <summary>The chord's tones counted upwards from a lowest note, which keeps neighbouring chords close together.</summary>
    public int Tone(int number, int lowest)
    {
        var note = lowest - 1;
        while (number > 0)
        {
            if (tones.Contains(++note % 12))
                number--;
        }
        return note;
    }

    private static int Above(int tone, int lowest) => lowest + ((tone - lowest) % 12 + 12) % 12;
}
