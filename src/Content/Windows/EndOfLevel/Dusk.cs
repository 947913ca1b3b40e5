using SkiaSharp;

namespace Content;

/// <summary>Dims the battlefield, and may leave it light where the squad dances.</summary>
internal sealed class Dusk : Painted
{
    private const float Strength = 0.6f, Seconds = 0.2f;

    /// <summary>Of the last one, from 0 to 1.</summary>
    private static float lastLight;

    private readonly float light;
    private float shownLight, radius = 1;
    private Vector2 place;

    static Dusk() => App.AtReset(static () => lastLight = 0);

    public Dusk(bool showsSquad = false)
    {
        light = showsSquad ? 1 : 0;
        Rect = Rect.OverScreen();
        CatchesPresses = true;
        Components.Add(new Darkness());
    }

    /// <param name="place">from the middle of the screen</param>
    public void LightenAt(Vector2 place, float radius)
    {
        (this.place, this.radius) = (place, radius);
        Changed();
    }

    protected override void Enable()
    {
        Change(ref shownLight, Darkness.Lasts ? lastLight : light);
        if (Darkness.Lasts)
        {
            Tweens.Value(this, lastLight, light, Seconds, static (dusk, light) => dusk.Change(ref dusk.shownLight, light))
                .SetClock(TweenClock.Real).LinkTo(Node);
        }
        else
        {
            Colour = Colours.White.Fade(0);
            this.FadeTo(1, Seconds).SetClock(TweenClock.Real).LinkTo(Node);
        }
        lastLight = light;
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        var middle = new SKPoint(room.MidX + place.X, room.MidY - place.Y);
        var dark = Strength * (1 - shownLight);
        using var shader = Gradient.Round(
            middle, radius, Colours.Shade.Fade(dark), Colours.Shade.Fade(float.Lerp(dark, Strength, 0.15f)), Colours.Shade.Fade(Strength), 0.35f);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(room, paint);
    }
}
