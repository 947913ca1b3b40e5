namespace Content;

/// <summary>
/// Lays a window out as most are: its frame springs open over a dimmed screen.
/// <c>new PopUp(new RateUsWindow { rateButton = rate.Button, closeButton = frame.Close!.Button }, frame)</c>
/// </summary>
public sealed class PopUp : Piece
{
    public PopUp(BaseWindow window, Piece frame)
    {
        var shade = new Dimmer { Components = { Shading() } };
        var (pop, fade) = (Appearing.Pop(), Appearing.Fade());
        frame.Components.Add(new Group());
        frame.Components.Add(pop);
        frame.Components.Add(fade);
        window.animations.AddRange([shade.Node.Need<FadeAnimation>(), pop, fade]);
        Rect = new Rect();
        Components.Add(window);
        Children.Add(shade);
        Children.Add(frame);
    }

    private static FadeAnimation Shading() => new()
    {
        setInBegin = true,
        showUiAnimationInfo = new(0.2f, 0) { isNeedIgnoreTimeScale = true }, hideUiAnimationInfo = new(0.15f, 0) { isNeedIgnoreTimeScale = true },
    };
}
