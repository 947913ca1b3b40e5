namespace Engine;

/// <summary>A tune with every note recorded once, in playing order.</summary>
internal sealed class Score
{
    private const double LateSeconds = 0.004, Softer = 5;

    private readonly Tune tune;
    private readonly Chord[][] bars;

    public Score(Tune tune)
    {
        this.tune = tune;
        bars = Chord.ReadBars(tune.Chords);
        Length = Recording.Count(tune.Seconds);
        Gain = (float)Decibels.ToGain(tune.Level);
        var notes = tune.Parts.SelectMany(NotesOf).ToArray();
        var recordings = notes.Select(static note => note.Key).Distinct().AsParallel().WithDegreeOfParallelism(2)
            .Select(static key => (key, key.By(Notes.Hertz(key.Pitch), key.Seconds).Render(key.Take))).ToDictionary();
        Cues = [.. notes.Select(note => note.Cue with { Recording = recordings[note.Key] }).OrderBy(static cue => cue.Start)];
    }

    /// <summary>Samples.</summary>
    public int Length { get; }
    public Cue[] Cues { get; }
    public Room Room => tune.Room;
    public float Gain { get; }

    /// <summary>What makes one note sound like another.</summary>
    private readonly record struct Key(Instrument By, int Pitch, double Seconds, int Take);

    private IEnumerable<(Key Key, Cue Cue)> NotesOf(TunePart part)
    {
        var written = WrittenNote.ReadLine(part.Notes, out var steps);
        var (first, count) = part.Bars.GetOffsetAndLength(tune.Bars);
        var (toLeft, toRight) = Panning.Shares(part.Pan);
        var grains = new Grains(part.Notes.Length + part.Tension);
        var strokes = 0;
        double begin = first * Tune.BeatsPerBar, end = (first + count) * Tune.BeatsPerBar;
        for (var round = begin; round < end; round += steps * part.Step)
        {
            foreach (var note in written)
            {
                var beat = round + note.Start * part.Step;
                if (beat >= end)
                    yield break;
                // Players are never exact: a few milliseconds and a little force either way.
                var start = (int)((beat * tune.Beat + LateSeconds * grains.Between(0, 2)) * Mixer.Rate);
                var gain = (float)Decibels.ToGain(part.Level + grains.Next() - (note.IsSoft ? Softer : 0));
                var seconds = Math.Round(note.Length * part.Step * tune.Beat, 4);
                var key = new Key(part.By, PitchOf(note.Name, part, ChordAt(beat)), seconds, note.IsStroke ? strokes++ % 3 : 0);
                yield return (key, new Cue(start, part.Rounds, part.Tension, gain * toLeft, gain * toRight, null!));
            }
        }
    }

    private Chord ChordAt(double beat)
    {
        var bar = bars[(int)(beat / Tune.BeatsPerBar)];
        return bar[(int)(beat % Tune.BeatsPerBar / Tune.BeatsPerBar * bar.Length)];
    }

    private static int PitchOf(string name, TunePart part, Chord chord)
    {
        var lowest = Notes.Read(part.Lowest);
        return 12 * part.Octave + char.ToUpperInvariant(name[0]) switch
        {
            'X' => lowest,
            'R' => chord.Bass(lowest),
            'V' => chord.Fifth(lowest),
            >= '1' and <= '9' and var digit => chord.Tone(digit - '0', lowest),
            _ => Notes.Read(name),
        };
    }
}
