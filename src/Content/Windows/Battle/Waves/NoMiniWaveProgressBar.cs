namespace Content;

/// <summary>The strip behind a wave's bar: full as soon as the wave has started.</summary>
public sealed class NoMiniWaveProgressBar : BaseMiniWaveProgressBar
{
    private static readonly Strip first = new("FirstStrip", 0x7A5646, isFirst: true), next = new("NextStrip", 0x7A5646), boss = new("BossStrip", 0x8E3A38);

    public NoMiniWaveProgressBar(bool isFirst, bool isBoss) : this(isBoss ? boss : isFirst ? first : next) { }

    private NoMiniWaveProgressBar(Strip strip) : base(strip.Started)
    {
        var track = new Image(strip.Track);
        Children.Add(track);
        track.Node.Order = 0;
    }

    private sealed class Strip(string name, Colour started, bool isFirst = false)
    {
        public TrackPiece Track { get; } = new($"{name}/Track", Colours.Ink, Colours.Night, isFirst);

        public TrackPiece Started { get; } = new(name, started.Fade(0.6f), started, isFirst);
    }
}
