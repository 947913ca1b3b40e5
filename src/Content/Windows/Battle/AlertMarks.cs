namespace Content;

/// <summary>Marks at the edge of the screen: ruined towers, bosses, and the roads by which the next wave will come.</summary>
internal static class AlertMarks
{
    private static readonly Template<UiAlertAnnouncer>
        boss = new("Marks/Boss", static () => Mark(new Marker(Icons.Skull, Panels.Red))),
        ruin = new("Marks/Ruin", static () => Mark(new Marker(Icons.Ruin, Panels.Orange)));

    /// <summary>Grey until the wave comes.</summary>
    private static readonly Template<UiAlertAnnouncer> road = new("Marks/Road", static () =>
    {
        var grey = new Marker(Icons.Battle, Panels.Grey);
        var lit = new Marker(Icons.Battle, Panels.Orange);
        var pop = Appearing.Grow();
        lit.Components.Add(new Throbbing(lit));
        return new WaveAlertAnnouncer
        {
            showHideAnimation = pop, disabledImage = Fading(grey), enabledImage = Fading(lit), pointers = { Turning(grey), Turning(lit) },
            Rect = new Rect(104, 104), Components = { pop }, Children = { grey, lit },
        };
    });

    /// <summary>Of half the screen: so much room a mark leaves at its sides, for its arrow.</summary>
    private const float Aside = 0.84f;

    /// <summary>Clear of the bars at the top, with that of the base, and of the keys at the bottom.</summary>
    public static Node[] Build() =>
    [
        Over(new TowerDefenceWaveAlertPanel { uiAlertAnnouncerPrefab = road, delayToShowAnnouncers = 0.5f }),
        Over(new BrokenUnitsAlertPanel { uiAlertAnnouncerPrefab = ruin }),
        Over(new BossPointersPanel { uiAlertAnnouncerPrefab = boss }),
    ];

    private static Node Over(BaseAlertPanel panel)
    {
        panel.screenBoundsMultiplayer = Aside;
        panel.isNeedSpecialYBound = true;
        panel.ySpecialBoundTop = 0.58f;
        panel.ySpecialBoundBottom = 0.66f;
        return new Node(panel.GetType().Name) { Rect = new Rect(), Components = { panel } };
    }

    private static Node Mark(Marker marker)
    {
        var pop = Appearing.Grow();
        return new UiAlertAnnouncer
        {
            showHideAnimation = pop, pointers = { Turning(marker) }, Rect = new Rect(104, 104), Components = { pop }, Children = { marker },
        };
    }

    private static BasePointer Turning(Marker marker)
    {
        var pointer = new BasePointer { arrowTransform = marker.Arrow };
        marker.Arrow.Components.Add(pointer);
        return pointer;
    }

    private static WaveAlertAnnouncer.WaveAnnouncerImage Fading(Marker marker)
    {
        var fade = Appearing.Fade();
        marker.Components.Add(new Group());
        marker.Components.Add(fade);
        return new WaveAlertAnnouncer.WaveAnnouncerImage(marker, fade);
    }
}
