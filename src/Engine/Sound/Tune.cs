namespace Engine;

/// <summary>A piece of music as it is written: tempo, chords and parts. Played live from its notes, so that parts may come and go.</summary>
public sealed class Tune : Sound
{
    public const int BeatsPerBar = 4;

    /// <summary>How many steps <see cref="Mixer.Tension"/> has.</summary>
    public const int Tensions = 4;

    private MusicPlayer? ready;
    private int plays;

    public Tune(string name) : base(name) => Manners = Manners.Music;

    /// <summary>Beats a minute.</summary>
    public double Tempo { get; init; } = 96;

    /// <summary>Bars between strokes, as in "F | Gm7 C7".</summary>
    public required string Chords { get; init; }
    public Room Room { get; init; } = Room.Hall;

    /// <summary>Decibels.</summary>
    public double Level { get; init; }
    public List<TunePart> Parts { get; } = [];

    public override float Seconds => (float)(Bars * BeatsPerBar * Beat);

    internal double Beat => 60 / Tempo;
    internal int Bars => Chords.AsSpan().Count('|') + 1;

    /// <summary>Begins in the next round each time, so that whoever hears only its beginnings doesn't hear always the same.</summary>
    protected override void Make() => Volatile.Write(ref ready, new MusicPlayer(new Score(this), plays++));

    /// <summary>Each player plays once and is then let go, with the memory of all its notes.</summary>
    internal override ISamples? Take()
    {
        var player = Interlocked.Exchange(ref ready, null);
        if (player is not null)
            Forget();
        return player;
    }
}
