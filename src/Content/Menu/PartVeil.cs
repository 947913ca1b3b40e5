namespace Content;

/// <summary>
/// From one part of the menu to another the view leaps. For that moment there is only sky, so that nobody sees the old screen over the new place.
/// </summary>
internal sealed class PartVeil : Component
{
    private const float HoldSeconds = 0.12f, FadeSeconds = 0.22f;

    private readonly MainMenuManager menu;
    private readonly Group cover = new() { Rect = new Rect(), Alpha = 0, CatchesPresses = false };
    private MenuPartType last;
    private Tween clearing;

    private PartVeil(MainMenuManager menu)
    {
        this.menu = menu;
        var sky = Sunbeams.Over(Campaign.NextBiome).Behind.Rgb;
        cover.Children.Add(new Panel(Panels.Flat(new Colour(sky.X, sky.Y, sky.Z))) { Rect = new Rect() });
    }

    public static Node Build(MainMenuManager menu)
    {
        var veil = new PartVeil(menu);
        return new Canvas { Name = "Veil", Order = -2, Components = { veil }, Children = { veil.cover } };
    }

    protected override void Wake() => menu.OnMenuPartChanged += Cover;

    private void Cover(MenuPartType part)
    {
        if (last != MenuPartType.None && part != last)
        {
            clearing.Kill();
            cover.Alpha = 1;
            clearing = cover.FadeTo(0, FadeSeconds).SetDelay(HoldSeconds).SetClock(TweenClock.Real).LinkTo(Node);
        }
        last = part;
    }
}
