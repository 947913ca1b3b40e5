namespace Content;

/// <summary>A package hovers in the dark, tears open with light, and gives card after card.</summary>
public static class PackageOpening
{
    private const float PackageSide = 1040, KeyHeight = 160;

    /// <summary>From the middle of the screen up: the opened package, the prize above it, and its name between them.</summary>
    private const float OpenedAt = -420, PrizeAt = 250, NameAt = -70, Gone = -1500;

    /// <summary>From the middle of the package to where it opens.</summary>
    private const float MouthAt = 230;

    /// <summary>The package shakes before it moves on.</summary>
    private static readonly Curve hesitant = Curve.Through((0, 0), (0.55f, 0.05f), (0.85f, 1.04f), (1, 1));

    public static readonly Template<OpenPackageWindow> Window = WindowTemplate.Of<OpenPackageWindow>(WindowType.OpenPackage, static () =>
    {
        CustomButton claim = new(), skip = new(), close = new();
        var fade = Appearing.Fade(seconds: 0.25f);
        var title = Appearing.Grow(0, 0.4f);
        var boost = new BoostKey();
        var name = new PrizeName();
        var light = new Beams(680);
        var greatLight = new Beams(1250);
        var open = new Hint("Tap to open");
        var goOn = new Hint("Tap to continue");
        var opened = Place(OpenedAt);
        var gone = Place(Gone);
        var mouth = Place(OpenedAt + MouthAt);
        var prize = Place(PrizeAt);
        var prizes = new Node("Prizes") { Rect = new Rect() };
        var burst = PackageEffects.Burst.Build();
        var package = new Image { Rect = new Rect(PackageSide, PackageSide), Children = { burst } };
        burst.Rect.Y = MouthAt;
        var window = new OpenPackageWindow
        {
            animations = { fade }, claimButton = claim, skipButton = skip, universalCloseButton = close, boostButton = boost.Button,
            showYouGotAnimation = title, openCardGlow = light.Dawn, openAllCardsGlow = greatLight.Dawn,
            tapToOpenTutorial = open.Fade, tapToContinueTutorial = goOn.Fade, rewardNamePanel = name.Panel,
            packageImage = package, packGlowParticle = burst.Need<EffectHandler>(), visualOpenPackTime = 0.9f,
            packOpenTargetTransform = opened, moveDownPackAnimationInfo = new(0.9f, 0) { curve = hesitant, isNeedIgnoreTimeScale = true },
            hidePackageTransform = gone, hidePackAnimationInfo = new(0.35f, 0) { ease = Ease.InCubic, isNeedIgnoreTimeScale = true },
            rewardUiItemsPrefabs = new(PrizeCards.Templates), rewardItemsParent = prizes, showRewardsLayouts = PrizeLayout.AllOn(prizes),
            rewardItemShowStartTransform = mouth, rewardItemShowEndTransform = prize, showRewardParticlePrefab = PackageEffects.Puff,
            moveUpRewardItemAnimationInfo = new(0.45f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true },
        };
        return new Node
        {
            Rect = new Rect(), Components = { new Group(), fade, window, new OpeningSounds(window), new TapByKey(window) },
            Children =
            {
                Night(), new Button { Name = "Outside", Rect = Rect.OverScreen(), Components = { close } },
                opened, gone, mouth, prize, light, greatLight, package, new Fanfare(window),
                new Ribbon("You got", Panels.Orange, 84) { Rect = new Rect(640, 180), Components = { title } },
                prizes, name, open, goOn,
                new QuietButton("Skip", Lettering.Number.At(44))
                {
                    Rect = new Rect(240, 96) { At = Spot.BottomRight, X = -20, Y = 40 }, Components = { Appearing.Grow(), skip, Shortcut.Back },
                },
                new Row
                {
                    Gap = Space.Gutter, Rect = new Rect(Length.Full - 80, KeyHeight) { At = Spot.Bottom, Y = 130 },
                    Children =
                    {
                        boost,
                        new TextButton("Claim", size: 60) { Rect = new Rect(440, KeyHeight), Components = { Appearing.Grow(), claim, Shortcut.GoOn } },
                    },
                },
            },
        };
    });

    private static Backdrop Night()
    {
        var night = Backdrop.Night();
        night.CatchesPresses = true;
        return night;
    }

    private static Node Place(float y) => new("Place") { Rect = new Rect(0, 0) { Y = y } };

    /// <summary>What a tap does now.</summary>
    private sealed class Hint : Piece
    {
        public Hint(string text)
        {
            Rect = new Rect(700, 90) { At = Spot.Bottom, Y = 44 };
            Components.Add(new Group());
            Components.Add(Fade);
            Children.Add(new Label(text, Lettering.Title.At(50)) { Rect = new Rect() });
        }

        public BaseAnimation Fade { get; } = Appearing.Fade();
    }

    private sealed class PrizeName : Piece
    {
        public PrizeName()
        {
            var name = new Label("", Lettering.Title) { Rect = new Rect(Length.Full - 60, Length.Full) };
            var grow = Appearing.Grow();
            Rect = new Rect(780, 120) { Y = NameAt };
            Components.Add(new Panel(Panels.Dark with { Radius = 50 }));
            Components.Add(grow);
            Children.Add(name);
            Panel = new RewardNamePanel { backgroundRect = Rect, text = name, showHideAnimation = grow };
        }

        public RewardNamePanel Panel { get; }
    }

    /// <summary>Doubles a prize.</summary>
    private sealed class BoostKey : PushButton
    {
        public BoostKey() : base(Panels.Purple with { Radius = 44, Depth = 16 })
        {
            var film = new AdvertisementIcon(OpenPackageWindow.BOOST_PLACEMENT, 84) { Rect = new Rect(84, 84) { At = Spot.Right, X = -28 } };
            var caption = new Label("Double one!", Lettering.Key.At(46)) { Rect = new Rect(Length.Full - 150, Length.Full) { X = -44 } };
            Button = new BoostPackageButton { text = caption, freeTextSize = 52, adsImage = film };
            Rect = new Rect(500, KeyHeight);
            Components.Add(Appearing.Grow());
            Components.Add(Button);
            Children.Add(caption);
            Children.Add(film);
        }

        public new BoostPackageButton Button { get; }
    }
}
