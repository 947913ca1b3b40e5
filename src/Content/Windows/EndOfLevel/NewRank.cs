namespace Content;

/// <summary>A new rank, and what it opens.</summary>
internal static class NewRank
{
    private const float ItemSize = 300, TitleWidth = 860;

    private static readonly Template<RankWindowRewardItem>
        soldier = Item("Soldier", null), place = Item("Place", Icons.Plus);

    private static readonly Template<RankRewardScreenTitle> title = new("Ranks/Title", static () =>
    {
        var (pop, badge, name) = (Appearing.Grow(0.15f, 0.5f), new Image { Rect = new Rect(400, 400) { At = Spot.Top, Own = Spot.Bottom, Y = -60 } }, new Label("", Lettering.Headline));
        var (light, effects, back) = (new Node("Light") { Rect = new Rect(TitleWidth, 220) }, new Node("Effects") { Rect = new Rect(0, 0) }, new Ribbon("", Panels.Orange));
        name.Rect = new Rect(Length.Full - 80, Length.Full - 20);
        back.Rect = new Rect(TitleWidth, 220);
        back.Children.Add(name);
        return new Node
        {
            Rect = new Rect(0, 0),
            Components =
            {
                pop,
                new RankRewardScreenTitle
                {
                    rankIcon = badge, rankText = name, backgroundRect = back.Rect, flareMask = light.Rect, effectsContainer = effects, effectsPosition = badge,
                    showHideAnimation = pop,
                },
            },
            Children = { effects, back, light, badge },
        };
    });

    public static readonly Template<RankWindowRewardScreen> Screen = WindowTemplate.Of<RankWindowRewardScreen>("NewRank", static () =>
    {
        var (fade, goOn) = (Appearing.Fade(seconds: 0.25f), new CustomButton());
        var (one, two) = (Place(0, 120), Place(0, 300));
        var screen = new RankWindowRewardScreen
        {
            showAnimations = { fade }, rankRewardScreenTitlePrefab = title, continueButton = goOn,
            rewardItems = { [RankWindowRewardType.Character] = soldier, [RankWindowRewardType.FieldPlace] = place },
            titleSettingsForOneReward = new(one, 220, 600), titleSettingsForTwoReward = new(two, 320, 700),
            oneRewardPlace = Place(0, -330), twoRewardsPlaces = { Place(-190, -260), Place(190, -260) },
            threeRewardsPlaces = { Place(-330, -260), Place(0, -260), Place(330, -260) },
        };
        var root = new Node
        {
            Rect = new Rect(), Components = { new Group(), fade, screen }, Children = { new Celebration("New rank!"), one, two, screen.oneRewardPlace },
        };
        foreach (var spot in (IEnumerable<Node>)[.. screen.twoRewardsPlaces, .. screen.threeRewardsPlaces])
            root.Children.Add(spot);
        root.Children.Add(new TextButton("Continue", size: 58)
        {
            Rect = new Rect(560, 160) { At = Spot.Bottom, Y = 190 }, Components = { Appearing.Grow(0.6f), goOn },
        });
        return root;
    });

    private static Template<RankWindowRewardItem> Item(string name, IPicture? picture) => new($"Ranks/{name}", () =>
    {
        var (pop, icon) = (Appearing.Grow(), new Image(picture) { Rect = new Rect(ItemSize - 50, ItemSize - 50) });
        return new Panel(Panels.Blue with { Radius = 44 })
        {
            Rect = new Rect(ItemSize, ItemSize), Components = { pop, new RankWindowRewardItem { icon = icon, showHideAnimation = pop } }, Children = { icon },
        };
    });

    private static Node Place(float x, float y) => new("Place") { Rect = new Rect(0, 0) { X = x, Y = y } };
}
