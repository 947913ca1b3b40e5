using SkiaSharp;

namespace Content;

/// <summary>What the battle shows under all that can be pressed, also before and after its window.</summary>
internal static class BattleSigns
{
    /// <summary>The rim of the screen pulses red.</summary>
    public static Node BaseInDanger()
    {
        var fade = new FadeAnimation
        {
            setInBegin = true, shouldStopLoopAnimationsOnStartHide = true, showUiAnimationInfo = new(0.15f, 0), hideUiAnimationInfo = new(0.5f, 0),
        };
        var pulse = new LoopFadeAnimation { beginOnStart = false, animationInfo = new(0.8f, 0) { curve = Curve.Through((0, 1), (0.5f, 0.5f), (1, 1)) } };
        return new Drawn(DrawRim) { Name = "BaseInDanger", Rect = new Rect(), Components = { fade, pulse, new Vignette { showHideAnimation = fade } } };
    }

    /// <summary>Until the squad is back.</summary>
    public static Node Respawn()
    {
        var seconds = new Label("", Lettering.Headline.At(110)) { Rect = new Rect(170, 140) };
        var ring = new Image(RingFill.Countdown);
        var pop = Appearing.Grow();
        return new Node("Respawn")
        {
            Rect = new Rect(260, 260) { Y = 120 },
            Components = { pop, new Ticking(seconds), new RespawnTimerUiController { respawnText = seconds, timerImage = ring, showHideAnimations = { pop } } },
            Children = { ring, seconds },
        };
    }

    private static void DrawRim(SKCanvas canvas, SKRect room)
    {
        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(room.Width / 2, room.Height / 2);
        var red = Colours.Red;
        using var shader = Gradient.Round(default, 1.35f, red.Fade(0), red.Fade(0), red.Fade(0.8f), 0.68f);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(-1, -1, 2, 2, paint);
        canvas.Restore();
    }
}
