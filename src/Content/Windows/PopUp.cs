namespace Content;

/// <summary>
/// Lays a window out as most are: its frame springs open over a dimmed screen.
/// <c>new PopUp(new RateUsWindow { rateButton = rate.Button, closeButton = frame.Close!.Button }, frame)</c>
/// </summary>
public sealed class PopUp : Piece
{
    public PopUp(BaseWindow window, Piece frame) : this(frame)
    {
        window.animations.AddRange(Animations);
        Components.Add(window);
    }

    /// <summary>For those that are no windows, and play the <see cref="Animations"/> themselves.</summary>
    public PopUp(Piece frame)
    {
        var shade = Appearing.Fade(seconds: 0.2f);
        var pop = Appearing.Pop();
        var fade = Appearing.Fade();
        Animations = [shade, pop, fade];
        Rect = new Rect();
        Behind = new Dimmer { Components = { new Group(), shade, Outside } };
        Children.Add(Behind);
        Children.Add(frame);
        frame.Components.Add(new Group());
        frame.Components.Add(pop);
        frame.Components.Add(fade);
    }

    public IReadOnlyList<BaseAnimation> Animations { get; }

    /// <summary>Dims the screen. What lies on it is seen round the frame.</summary>
    public Dimmer Behind { get; }

    /// <summary>The whole screen beside the frame.</summary>
    public Button Outside { get; } = new();
}
