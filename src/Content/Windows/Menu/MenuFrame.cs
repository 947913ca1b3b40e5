namespace Content;

/// <summary>Stays over the whole menu: its parts at the bottom of the screen, the player's rank and the settings at the top.</summary>
public static class MenuFrame
{
    public static readonly Template<MainMenuUniversalWindow> Window = WindowTemplate.Of<MainMenuUniversalWindow>(WindowType.MainMenu, static () =>
    {
        var bar = new MenuBar();
        var rank = new RankPlate();
        var moveUp = Appearing.Slide(new Vector2(0, 112));
        moveUp.setInBegin = false;
        moveUp.isEndOffset = true;
        var fade = Appearing.Fade();
        var settings = new IconButton(Icons.Gear)
        {
            Rect = new Rect(96, 96) { At = Spot.TopRight, X = -Space.Margin, Y = -142 }, Components = { moveUp },
        };
        return new MainMenuUniversalWindow
        {
            buttons = [.. bar.Tabs], buttonInfos = MenuBar.Looks, lockedSprite = Icons.Lock,
            rankView = rank.View, settingsButton = settings.Button, moveUpSettingsButton = moveUp,
            animations = { bar.Slide, fade },
            Rect = Rect.OverScreen(), Components = { new Group(), fade, new HideUiViaFade() },
            Children =
            {
                new Node("Corners")
                {
                    Rect = new Rect(), Components = { new SafeArea() }, Children = { rank, settings, bar },
                },
            },
        };
    });
}
