namespace Content;

/// <summary>Names the new rank, and shows what it opens: soldiers, whom packages bring from now on, and places on the squad's field.</summary>
public sealed class RankWindowRewardScreen : Piece
{
    private const float PlateWidth = 760, CardWidth = 290, CardGap = 35;

    /// <summary>From the middle of the screen up.</summary>
    private const float BadgeAt = 210, CardsAt = -410;

    /// <summary>Real seconds from one card to the next.</summary>
    private const float CardSeconds = 0.2f;

    public static readonly Template<RankWindowRewardScreen> Screen =
        WindowTemplate.Of<RankWindowRewardScreen>("NewRank", static () => new RankWindowRewardScreen());

    private readonly Row cards = new() { Gap = CardGap, Rect = new Rect(Length.Full, Card.DesignSize.Y) { Y = CardsAt } };
    private readonly Image badge = new() { Rect = new Rect(400, 400) { Own = Spot.Bottom, Y = 40 } };
    private readonly Label name = new("", Lettering.Headline) { Rect = new Rect(Length.Full - 60, Length.Full - 16) };

    private RankWindowRewardScreen()
    {
        Rect = Rect.OverScreen();
        Children.Add(new Dusk(), new SidePage { Children = { new Radiance(BadgeAt), new Celebration("New rank!"), Title(), cards, ContinueButton } });
    }

    public CustomButton ContinueButton { get; } = new TextButton("Continue", size: 60)
    {
        Rect = new Rect(WayOn.Width, WayOn.Height) { At = Spot.Bottom, Y = WayOn.Bottom }, Components = { new Popping(0.6f), Shortcut.GoOn, Shortcut.Back },
    };

    public int CardsCount => cards.Children.Count;

    /// <summary>For the present rank, and for each that was skipped on the way to it.</summary>
    protected override void Wake()
    {
        var formerRank = Node.GetAbove<RankWindow>()?.FormerRank ?? RankManager.RankLevel - 1;
        badge.Picture = CommonObjectsData.GetCurrentRankData().mainSprite;
        name.Text = RankManager.GetCurrentRankInfo().RankName;
        foreach (var (soldier, neededRank) in AbTestController.LockedCharactersByRank ?? [])
        {
            if (IsNew(neededRank) && UnitCardsStorage.AvailableUnits.Contains(soldier) && !UnitCardsStorage.HasAnyUnitCard(soldier))
                Add("newrank_soldier", "newrank_inpacks", CommonObjectsData.GetUnitCardData(soldier)?.unitSprite);
        }
        foreach (var (index, place) in (AbTestController.LockedPlacesSettings ?? []).Index())
        {
            if (place.isUnlockByRank && IsNew(place.neededRank) && !SaveManager.UnlockedByPricePlacesIndices.Contains(index))
                Add("newrank_place", "newrank_new", Icons.Squad);
        }

        bool IsNew(int neededRank) => neededRank > formerRank && neededRank <= RankManager.RankLevel;
    }

    private void Add(string kind, string news, IPicture? picture)
    {
        var card = new Card(RarityType.SuperRare, CardWidth).WithAmount(PlexaController.GetLocalizedString(news));
        card.Title.Text = PlexaController.GetLocalizedString(kind);
        card.Figure.Picture = picture;
        card.Components.Add(new Popping(CardSeconds * (1 + cards.Children.Count)));
        cards.Children.Add(card);
    }

    /// <summary>The badge on a plate with its name, over which a light runs.</summary>
    private Node Title()
    {
        var beam = new Panel(Panels.Flat(Colours.White)) { Colour = Colours.White.Fade(0.25f), Rect = new Rect(70, 400) { X = -600 } };
        beam.Node.LocalAngles = new Vector3(0, 0, -20);
        var flare = new FlareUiAnimation
        {
            flareRectTransform = beam.Rect, minMaxPositionX = new(-600, 600), animationInfo = new(1.1f, 1.6f) { isNeedIgnoreTimeScale = true },
        };
        return new Node("Title")
        {
            Rect = new Rect(0, 0) { Y = -30 }, Components = { new Popping(0.15f, 0.5f) },
            Children =
            {
                new Panel(Panels.Dark with { Radius = 50 }) { Rect = new Rect(PlateWidth, 130) { Own = Spot.Top, Y = 20 }, Children = { name } },
                new ClipArea(46) { Rect = new Rect(PlateWidth - 12, 118) { Own = Spot.Top, Y = 14 }, Components = { flare }, Children = { beam } },
                badge,
                new Sparks(Colours.YellowLight, 16, 34) { Rect = new Rect(620, 560) { Y = 240 } },
            },
        };
    }
}
