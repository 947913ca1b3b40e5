namespace Content;

/// <summary>Asks for a rating in the store, once.</summary>
public sealed class RateUsWindow : BaseWindow
{
    public static readonly Template<RateUsWindow> Window = WindowTemplate.Of<RateUsWindow>(WindowType.RateUs, static () => new RateUsWindow().Build());

    static RateUsWindow() => App.AtReset(static () => OnRateUsShown = null);

    public static event Action? OnRateUsShown;

    protected override void Wake()
    {
        OnRateUsShown?.Invoke();
        SaveManager.WasRateUsShown = true;
    }

    private Node Build() => new PopUp(this, new WindowFrame("Having fun?", 800)
    {
        Children =
        {
            new Row
            {
                Gap = 6, Rect = new Rect(Length.Full, 190) { At = Spot.Top, Y = -60 }, Children = { Star(0), Star(1), Star(2), Star(3), Star(4) },
            },
            new Label("Five stars help others to find us.", Lettering.Body.At(40))
            {
                Wraps = true, Rect = new Rect(Length.Full - 80, 120) { At = Spot.Bottom, Y = 190 },
            },
            new TextButton("Rate the game", size: 50) { Rect = new Rect(520, 140) { At = Spot.Bottom, Y = 10 }, Action = Rate },
        },
    }) { ClosesAnywhere = true };

    private void Rate()
    {
        Hide();
        PlexaController.OpenStorePage();
    }

    /// <summary>One after the other, the middle one a little higher and larger.</summary>
    private static Image Star(int place)
    {
        var side = 158 - 14 * MathF.Abs(place - 2);
        return new Image(Icons.Star) { Rect = new Rect(side, side) { Y = 16 - 10 * MathF.Abs(place - 2) }, Components = { new Popping(0.2f + 0.08f * place) } };
    }
}
