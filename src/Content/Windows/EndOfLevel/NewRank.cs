namespace Content;

/// <summary>A new rank, and what it opens.</summary>
internal static class NewRank
{
    private const float PlateWidth = 760, CardWidth = 290;

    /// <summary>From the middle of the screen up.</summary>
    private const float BadgeAt = 210;

    private static readonly Template<RankWindowRewardItem>
        soldier = Card("NewSoldier", "Soldier", null), place = Card("NewPlace", "Place", Icons.Squad);

    private static readonly Template<RankRewardScreenTitle> title = new("Ranks/Title", static () =>
    {
        var pop = Appearing.Pop(0.15f, 0.5f);
        var name = new Label("", Lettering.Headline) { Rect = new Rect(Length.Full - 60, Length.Full - 16) };
        var badge = new Image { Rect = new Rect(400, 400) { Own = Spot.Bottom, Y = 40 } };
        var plate = new Panel(Panels.Dark with { Radius = 50 }) { Rect = new Rect(PlateWidth, 130) { Own = Spot.Top, Y = 20 }, Children = { name } };
        var beam = new Panel(Panels.Flat(Colours.White)) { Colour = Colours.White.Fade(0.25f), Rect = new Rect(70, 400) { X = -600 } };
        beam.Node.LocalAngles = new Vector3(0, 0, -20);
        var flare = new FlareUiAnimation
        {
            flareRectTransform = beam.Rect, minMaxPositionX = new(-600, 600), animationInfo = new(1.1f, 1.6f) { isNeedIgnoreTimeScale = true },
        };
        var mask = new ClipArea(46) { Rect = new Rect(PlateWidth - 12, 118) { Own = Spot.Top, Y = 14 }, Components = { flare }, Children = { beam } };
        var sparks = new Node("Effects") { Rect = new Rect(0, 0), Children = { new Sparks(Colours.YellowLight, 16, 34) { Rect = new Rect(620, 560) } } };
        return new Node
        {
            Rect = new Rect(0, 0),
            Components =
            {
                pop,
                new RankRewardScreenTitle
                {
                    rankIcon = badge, rankText = name, backgroundRect = plate.Rect, flareMask = mask.Rect, effectsContainer = sparks, effectsPosition = badge,
                    showHideAnimation = pop,
                },
            },
            Children = { plate, mask, badge, sparks },
        };
    });

    public static readonly Template<RankWindowRewardScreen> Screen = WindowTemplate.Of<RankWindowRewardScreen>("NewRank", static () =>
    {
        var fade = Appearing.Fade(seconds: 0.25f);
        var goOn = new CustomButton();
        var above = Place(0, -30);
        var screen = new RankWindowRewardScreen
        {
            showAnimations = { fade }, rankRewardScreenTitlePrefab = title, continueButton = goOn,
            rewardItems = { [RankWindowRewardType.Character] = soldier, [RankWindowRewardType.FieldPlace] = place },
            titleSettingsForOneReward = new(above, 130, 118), titleSettingsForTwoReward = new(above, 220, 208),
            oneRewardPlace = Place(0, -410), twoRewardsPlaces = { Place(-190, -410), Place(190, -410) },
            threeRewardsPlaces = { Place(-325, -410), Place(0, -410), Place(325, -410) },
        };
        var root = new Node
        {
            Rect = new Rect(), Components = { new Group(), fade, screen },
            Children = { new Dusk(), new Radiance(BadgeAt), new Celebration("New rank!"), above, screen.oneRewardPlace },
        };
        foreach (var spot in (IEnumerable<Node>)[.. screen.twoRewardsPlaces, .. screen.threeRewardsPlaces])
            root.Children.Add(spot);
        root.Children.Add(new TextButton("Continue", size: 60)
        {
            Rect = new Rect(600, 160) { At = Spot.Bottom, Y = 110 }, Components = { Appearing.Grow(0.6f), goOn, Shortcut.GoOn },
        });
        return root;
    });

    private static Template<RankWindowRewardItem> Card(string name, string kind, IPicture? picture) => WindowTemplate.Of<RankWindowRewardItem>(name, () =>
    {
        var pop = Appearing.Grow();
        var card = new Card(RarityType.SuperRare, CardWidth).WithAmount("New!");
        card.Title.Text = kind;
        card.Figure.Picture = picture;
        card.Components.Add(pop);
        card.Components.Add(new RankWindowRewardItem { icon = card.Figure, showHideAnimation = pop });
        return card;
    });

    private static Node Place(float x, float y) => new("Place") { Rect = new Rect(0, 0) { X = x, Y = y } };
}
