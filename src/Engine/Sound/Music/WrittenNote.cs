namespace Engine;

/// <summary>One note of a written line; its times are counted in steps.</summary>
internal readonly record struct WrittenNote(string Name, int Start, int Length)
{
    /// <summary>Small letters are played softly.</summary>
    public bool IsSoft => char.IsLower(Name[0]);

    /// <summary>A drum never sounds the same twice running.</summary>
    public bool IsStroke => Name is "X" or "x";

    /// <summary>
    /// Reads lines such as "C5 - - A5 . g5": a note, "-" to hold it on, "." for silence, "+" between notes struck together.
    /// Strokes between bars are for the reader's eye.
    /// </summary>
    public static List<WrittenNote> ReadLine(string text, out int steps)
    {
        var notes = new List<WrittenNote>();
        var firstHeld = 0;
        steps = 0;
        foreach (var word in text.Split([' ', '|', '\n', '\r'], StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "-")
            {
                for (var i = firstHeld; i < notes.Count; i++)
                    notes[i] = notes[i] with { Length = notes[i].Length + 1 };
            }
            else
            {
                firstHeld = notes.Count;
                foreach (var name in word.Split('+'))
                {
                    if (name != ".")
                        notes.Add(new WrittenNote(name, steps, 1));
                }
            }
            steps++;
        }
        return notes;
    }
}
