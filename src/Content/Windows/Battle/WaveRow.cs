namespace Content;

/// <summary>The waves of the level in one bar, with a mark at the end of each: green when it is cleared, a skull for the boss.</summary>
public static class WaveRow
{
    private const float Height = 42, MarkSize = 56, BossSize = 92;

    private static readonly PanelStyle mark = new(0xC08A5E, 0x8A5A3C, 0x5F3A26) { Radius = MarkSize / 2, Depth = 4, Outline = 4, Shadow = 0, Gloss = 0 };
    private static readonly PanelPicture
        ahead = new("Waves/Ahead", mark),
        cleared = new("Waves/Cleared", mark with { Top = Colours.GreenLight, Bottom = Colours.Green, Lip = Colours.GreenDark }),
        boss = new("Waves/Boss", Panels.Red with { Radius = BossSize / 2, Depth = 7, Shadow = 0 });

    private static readonly Template<NoMiniWaveProgressBar>
        first = Strip("FirstStrip", isFirst: true, 0x7A5646), next = Strip("NextStrip", isFirst: false, 0x7A5646),
        last = Strip("BossStrip", isFirst: false, 0x8E3A38);

    private static readonly Template<MiniWaveProgressBar> wave = new("Waves/Wave", static () =>
    {
        var number = new Label("", Lettering.Tag.At(28)) { Rect = new Rect(MarkSize - 8, MarkSize - 8) { Y = 2 } };
        return Bar(MarkSize, new Image(ahead) { Children = { number } }, number, new TrackPiece("Wave", Colours.YellowLight, Colours.Orange, isFirst: false));
    });

    private static readonly Template<MiniWaveProgressBar> bossWave = new("Waves/BossWave", static () =>
        Bar(BossSize, new Image(boss) { Children = { new Image(Icons.Skull) { Rect = new Rect(66, 66) { Y = 4 } } } }, null,
            new TrackPiece("BossWave", Colours.RedLight, Colours.Red, isFirst: false)));

    public static Node Build()
    {
        var slide = Appearing.Slide(new Vector2(0, 420));
        var row = new Row { Rect = new Rect(Length.Full - 76, Height) };
        return new Panel(Panels.Dark with { Radius = 44 })
        {
            Name = "Waves", Rect = new Rect(View.Column.X - 80, 88) { At = Spot.Top, Y = -142 },
            Components =
            {
                slide,
                new WavesProgressBar
                {
                    showHideAnimation = slide, parentTransform = row, leftBarBackground = first, middleBarBackground = next, rightBarBackground = last,
                    miniWaveProgressBar = wave, bossWaveProgressBar = bossWave,
                },
            },
            Children = { row },
        };
    }

    private static Template<NoMiniWaveProgressBar> Strip(string name, bool isFirst, Colour started)
    {
        var track = new TrackPiece($"{name}/Track", Colours.Ink, Colours.Night, isFirst);
        var fill = new TrackPiece(name, started.Fade(0.6f), started, isFirst);
        return new($"Waves/{name}", () =>
        {
            var image = new Image(fill);
            return new Node { Rect = new Rect(), Components = { new NoMiniWaveProgressBar { progressImage = image } }, Children = { new Image(track), image } };
        });
    }

    /// <summary>While the wave runs, its mark makes room for what is beaten of it.</summary>
    private static Node Bar(float size, Image mark, Label? number, TrackPiece fill)
    {
        var image = new Image(fill);
        var percents = new Label("", Lettering.Tag.At(30));
        var pop = Appearing.Grow();
        mark.Rect = new Rect(size, size) { At = Spot.Right };
        var bar = new MiniWaveProgressBar
        {
            progressImage = image, bounceImage = mark, numberText = number, isNeedShowPercents = true, percentsText = percents, showHidePercentsAnimation = pop,
        };
        var plate = new Panel(Panels.Orange with { Radius = 26, Depth = 6, Outline = 4, Shadow = 0.2f })
        {
            Rect = new Rect(96, 56) { At = Spot.Right, X = 10, Y = size > MarkSize ? -58 : 0 }, Components = { percents, pop },
        };
        return new Node { Rect = new Rect(), Components = { bar, new ClearedMark(bar, mark) }, Children = { image, mark, plate } };
    }

    private sealed class ClearedMark(MiniWaveProgressBar bar, Image mark) : Component, IFrameStep
    {
        void IFrameStep.FrameStep()
        {
            if (mark.Picture == ahead && bar.CurrentFillAmount >= 1)
                mark.Picture = cleared;
        }
    }
}
