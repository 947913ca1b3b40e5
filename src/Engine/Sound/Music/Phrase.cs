namespace Engine;

/// <summary>A few notes as a layer of a sound, for chimes and fanfares: "C5 F5+A5 - ." with "-" to hold a note on and "." for silence.</summary>
public sealed class Phrase : SoundLayer
{
    private const double Softer = 6;

    public required Instrument By { get; init; }
    public required string Notes { get; init; }

    /// <summary>Seconds a step.</summary>
    public double Step { get; init; } = 0.1;

    internal override double End => Played().Max(static note => note.Start + note.Sound.Seconds);

    internal override void AddTo(Rendering rendering)
    {
        foreach (var (start, sound, isSoft) in Played())
            rendering.Add(sound.Render(), start, Decibels.ToGain(Level - (isSoft ? Softer : 0)));
    }

    private IEnumerable<(double Start, SoundEffect Sound, bool IsSoft)> Played()
    {
        foreach (var note in WrittenNote.ReadLine(Notes, out _))
            yield return (At + note.Start * Step, By(Engine.Notes.Hertz(Engine.Notes.Read(note.Name)), note.Length * Step), note.IsSoft);
    }
}
