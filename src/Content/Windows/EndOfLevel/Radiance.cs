namespace Content;

/// <summary>
/// Dims the battlefield, and lets beams of light turn over it. Where one window makes room for the next, the light does not go out:
/// it glides from the old place to the new one.
/// </summary>
internal sealed class Radiance : Piece
{
    private const float Dimmed = 0.6f, DawnSeconds = 0.2f, GlideSeconds = 0.5f;

    /// <summary>Seconds between two windows that follow one another.</summary>
    private const double LongestGap = 0.1;

    private static readonly Colour beams = 0xFFD95A, glow = 0xFFE07A;

    private static Radiance? last;

    private readonly Group all = new();
    private readonly Node light;
    private readonly Vector2 place;

    /// <summary>Real time at which it went out.</summary>
    private double gone;

    static Radiance() => App.AtReset(static () => last = null);

    /// <param name="height">of the light, from the middle of the screen up</param>
    public Radiance(float height)
    {
        place = new Vector2(0, height);
        light = new Node("Light")
        {
            Rect = new Rect(0, 0) { Y = height },
            Children =
            {
                new Rays(beams.Fade(0.5f), 18) { Rect = new Rect(2500, 2500), Components = { new Spinning(50) } },
                new Glow(glow) { Rect = new Rect(800, 740) },
            },
        };
        Rect = new Rect();
        Components.Add(all);
        Children.Add(new Dimmer(Dimmed));
        Children.Add(light);
    }

    protected override void Enable()
    {
        if (last is not null && Clock.RealSeconds - last.gone < LongestGap)
        {
            light.Rect.AnchoredPosition = last.place;
            light.Rect.MoveTo(place, GlideSeconds).SetEase(Ease.OutCubic).SetClock(TweenClock.Real).LinkTo(light);
        }
        else
        {
            all.Alpha = 0;
            all.FadeTo(1, DawnSeconds).SetClock(TweenClock.Real).LinkTo(Node);
        }
        (last, gone) = (this, double.MaxValue);
    }

    protected override void Disable() => gone = Clock.RealSeconds;
}
