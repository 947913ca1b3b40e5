namespace Content;

/// <summary>A package hovers in the dark, tears open with light, and gives card after card.</summary>
public static class PackageOpening
{
    private const float PackageSide = 1040, OpenedAt = -420, MouthAt = 230, ShownAt = 250, NameAt = -70;

    /// <summary>The light breaks out of the package so many seconds after the tap.</summary>
    private const float BurstAfter = 0.6f;

    /// <summary>Its middle is the package's mouth. Lengths as in the world: see <see cref="ParticleLayer"/>.</summary>
    /// <summary>Out of the package's mouth.</summary>
    private static readonly Template<EffectHandler> burst = Effect.Of("LightOutOfPackage",
        new ParticleRecipe
        {
            Picture = Puff.Glow, Burst = 1, Delay = BurstAfter, UsesRealTime = true, Life = 0.7f, Size = 6, Sizes = [0.3f, 1, 1.2f],
            Colours = [0xFFF3B8], Alphas = [1, 0.6f, 0],
        },
        new ParticleRecipe
        {
            Picture = Puff.Sparkle, Burst = 46, Delay = BurstAfter, UsesRealTime = true, Shape = ParticleShape.Fountain, Radius = 1.2f, Angle = 42,
            Speed = (5, 15), Drag = 1.6f, Gravity = 7, Life = (0.8f, 1.7f), Size = (0.14f, 0.4f), Sizes = [0.4f, 1, 0], Spin = (-90, 90),
            Kinds = [0xFFF0B8, 0xFFC02E, 0xFFFFFF], Alphas = [1, 1, 0],
        },
        new ParticleRecipe
        {
            Picture = Puff.Chip, Facing = ParticleFacing.Tumbling, Burst = 26, Delay = BurstAfter, UsesRealTime = true,
            Shape = ParticleShape.Fountain, Radius = 1, Angle = 38, Speed = (7, 14), Drag = 1.5f, Gravity = 9, Sway = 0.3f, Life = (1.2f, 2.2f),
            Size = (0.1f, 0.2f), Slimness = 0.6f, Spin = (-420, 420), Kinds = [0xFFC02E, 0xFFE58A, 0xF08A24, 0xFFF6E2], Alphas = [1, 1, 1, 0],
        }).OnCanvas("PackageBurst", CardSounds.PackageOpened);

    private static readonly Template<EffectHandler> puff = Effect.Of("LightOfPrize",
        new ParticleRecipe
        {
            Picture = Puff.Glow, Burst = 1, UsesRealTime = true, Life = 0.4f, Size = 4.4f, Sizes = [0.5f, 1], Colours = [0xFFF3B8], Alphas = [0.8f, 0],
        },
        new ParticleRecipe
        {
            Picture = Puff.Sparkle, Burst = 18, UsesRealTime = true, Shape = ParticleShape.Sphere, Radius = 1.6f, Speed = (3, 7), Drag = 3,
            Life = (0.4f, 0.8f), Size = (0.16f, 0.36f), Sizes = [0.5f, 1, 0], Colours = [0xFFF0B8], Alphas = [1, 1, 0],
        }).OnCanvas("PrizePuff");

    public static readonly Template<OpenPackageWindow> Window = WindowTemplate.Of<OpenPackageWindow>(WindowType.OpenPackage, static () =>
    {
        CustomButton claim = new(), skip = new(), close = new();
        var (fade, page, prizes) = (Appearing.Fade(seconds: 0.25f), new Node("Page") { Rect = new Rect(1080, 1920) }, new Node("Prizes") { Rect = new Rect() });
        var (light, greatLight, package, mouth) = (new Beams(680), new Beams(1250), new Image { Rect = new Rect(PackageSide, PackageSide) }, burst.Build());
        var (title, name) = (new Ribbon("You got", Panels.Orange, 84), new Label("", Lettering.Title) { Rect = new Rect(Length.Full - 60, Length.Full) });
        var (open, goOn) = (Hint("Tap to open"), Hint("Tap to continue"));
        var film = new AdvertisementIcon(OpenPackageWindow.BOOST_PLACEMENT, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -28 } };
        var caption = new Label("Double one!", Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 150, Length.Full) { X = -44 } };
        var night = Backdrop.Night();
        night.CatchesPresses = true;
        var boost = new BoostPackageButton { text = caption, freeTextSize = 52, adsImage = film };
        var window = new OpenPackageWindow
        {
            animations = { fade }, claimButton = claim, skipButton = skip, universalCloseButton = close, boostButton = boost,
            showYouGotAnimation = Appearing.Grow(0, 0.4f), openCardGlow = light.Dawn, openAllCardsGlow = greatLight.Dawn,
            tapToOpenTutorial = open.Need<BaseAnimation>(), tapToContinueTutorial = goOn.Need<BaseAnimation>(),
            packageImage = package, packGlowParticle = mouth.Need<EffectHandler>(), visualOpenPackTime = 0.9f,
            packOpenTargetTransform = Place(page, OpenedAt), hidePackageTransform = Place(page, -1500),
            moveDownPackAnimationInfo = new(0.9f, 0) { curve = Curve.Through((0, 0), (0.55f, 0.05f), (0.85f, 1.04f), (1, 1)), isNeedIgnoreTimeScale = true },
            hidePackAnimationInfo = new(0.35f, 0) { ease = Ease.InCubic, isNeedIgnoreTimeScale = true },
            rewardUiItemsPrefabs = new(PrizeCards.Templates), rewardItemsParent = prizes,
            rewardItemShowStartTransform = Place(page, OpenedAt + MouthAt), rewardItemShowEndTransform = Place(page, ShownAt),
            moveUpRewardItemAnimationInfo = new(0.45f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true },
            showRewardParticlePrefab = puff, rewardNamePanel = new() { backgroundRect = new Rect(780, 120), text = name, showHideAnimation = Appearing.Grow() },
            showRewardsLayouts = PrizeLayout.AllOn(prizes),
        };
        mouth.Rect.Y = MouthAt;
        package.Children.Add(mouth);
        title.Rect = new Rect(640, 180);
        title.Components.Add(window.showYouGotAnimation);
        claim.showHideAnimation = Appearing.Grow();
        boost.showHideAnimation = Appearing.Grow();
        skip.showHideAnimation = Appearing.Grow();
        foreach (var part in (Node[])
        [
            light, greatLight, package, new Fanfare(window), prizes,
            new Panel(Panels.Dark with { Radius = 50 })
            {
                Rect = window.rewardNamePanel.backgroundRect, Components = { window.rewardNamePanel.showHideAnimation }, Children = { name },
            },
            title, open, goOn,
            new QuietButton("Skip", Lettering.Number.At(44))
            {
                Rect = new Rect(240, 96) { At = Spot.BottomRight, X = -20, Y = 40 }, Components = { skip.showHideAnimation, skip },
            },
            new Row
            {
                Gap = Space.Gutter, Rect = new Rect(Length.Full - 80, 160) { At = Spot.Bottom, Y = 130 },
                Children =
                {
                    new PushButton(Panels.Purple with { Radius = 44, Depth = 16 })
                    {
                        Rect = new Rect(500, 160), Components = { boost.showHideAnimation, boost }, Children = { caption, film },
                    },
                    new TextButton("Claim", size: 60) { Rect = new Rect(440, 160), Components = { claim.showHideAnimation, claim, Shortcut.GoOn } },
                },
            },
        ])
            page.Children.Add(part);
        window.rewardNamePanel.backgroundRect.Y = NameAt;
        claim.Node.IsOn = boost.Node.IsOn = false;
        return new Node
        {
            Rect = new Rect(), Components = { new Group(), fade, window, new OpeningSounds(window), new TapByKey(window) },
            Children = { night, new Button { Name = "Outside", Rect = Rect.OverScreen(), Components = { close } }, page },
        };
    });

    private static Node Place(Node on, float y)
    {
        var place = new Node("Place") { Rect = new Rect(0, 0) { Y = y } };
        on.Children.Add(place);
        return place;
    }

    private static Node Hint(string text) => new Label(text, Lettering.Title.At(50))
    {
        Rect = new Rect(700, 90) { At = Spot.Bottom, Y = 44 }, Components = { new Group(), Appearing.Fade() },
    };
}
