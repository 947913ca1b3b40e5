namespace Content;

/// <summary>What hangs over a build spot: its price, the stars of its tower, and what a new star has made better.</summary>
internal static class SpotSigns
{
    /// <summary>Metres of a unit of the interface, and how far signs are pulled out of whatever stands there.</summary>
    private const float Unit = 0.0085f, Pull = 3;

    private const float StarGap = 0.42f;

    /// <summary>Steel and what is missing; or a ring that fills for the last star.</summary>
    public static InGameResourceCurrencyPopup Price(Node circle)
    {
        var (amount, icon) = (new Label("", Lettering.Number.At(54)), new Image { Rect = new Rect(66, 66) });
        var price = new Panel(Panels.Dark with { Radius = 40 })
        {
            Rect = new Rect(210, 84),
            Children = { new Row { Gap = 10, Align = Spot.Centre, Rect = new Rect(Length.Full, Length.Full), Children = { amount, icon } } },
        };
        var ring = new Image(RingFill.Progress) { Fill = 0 };
        var offer = new Node("Offer")
        {
            Rect = new Rect(200, 200),
            Children = { new Image(RingFill.Loading) { Rect = new Rect(Length.Full, Length.Full) }, ring, new AdvertisementIcon("ad_rewarded_fourth_star", 110) },
        };
        ring.Rect = new Rect(Length.Full, Length.Full);
        return new InGameResourceCurrencyPopup
        {
            textParent = price, textCount = amount, resourceSprite = icon,
            rewardInfo = { rewardView = offer, fillImage = ring, fillDuration = 2 },
            zoneCircle = circle, zoneCircleScaleAnimationInfo = new(0.5f, 0.2f) { curve = Springs.Overshoot },
        };
    }

    /// <summary>Hangs an interface in the world, so that whoever plays can read it.</summary>
    public static Node Hang(string name, Vector3 place, Vector2 size, params Node[] content)
    {
        var panel = new WorldPanel { Rect = new Rect(size.X, size.Y), Pull = Pull };
        panel.Rect.Node.LocalScale = new Vector3(Unit);
        foreach (var piece in content)
            panel.Children.Add(piece);
        return new Node(name) { LocalPosition = place, Components = { new LookAtCamera() }, Children = { panel } };
    }

    /// <summary>Frames for as many stars as a tower can have; the last one is larger, and comes when it is offered.</summary>
    public static UpgradedUnitStarsComponent Stars(float height)
    {
        var stars = new UpgradedUnitStarsComponent
        {
            isExclusiveLastStar = true, moveAmplitude = StarGap / 2, moveStarsAnimationInfo = new(0.3f, 0) { ease = Ease.OutCubic },
        };
        var row = new Node("Stars") { LocalPosition = new Vector3(0, height, 0), Components = { stars } };
        for (var i = 0; i < 4; i++)
        {
            var (size, x) = (i < 3 ? 0.46f : 0.6f, (i - 1) * StarGap + (i < 3 ? 0 : 0.04f));
            stars.backgroundStarsAnimations.Add(Add(new WorldPicture(Icons.Star) { Size = new Vector2(size), Tint = 0x5A4038, Pull = Pull }, 0.2f));
            stars.foregroundStarsAnimations.Add(Add(new WorldPicture(Icons.Star) { Size = new Vector2(size), Pull = Pull + 0.05f }, 0.45f));

            ScaleAnimation Add(WorldPicture picture, float seconds)
            {
                var animation = new ScaleAnimation
                {
                    setInBegin = true, showUiAnimationInfo = new(seconds, 0) { curve = Springs.Overshoot }, hideUiAnimationInfo = new(0.2f, 0) { ease = Ease.InQuad },
                };
                row.Children.Add(new Node($"Star {i}") { LocalPosition = new Vector3(x, 0, 0), Components = { picture, animation } });
                return animation;
            }
        }
        stars.exclusiveStarBackgroundSpriteRenderer = stars.backgroundStarsAnimations[^1].Node.Get<WorldPicture>();
        return stars;
    }

    private static readonly Template<UpgradeUnitPopupItem> gain = new("Spots/Gain", static () =>
    {
        var (icon, text, group) = (new Image { Rect = new Rect(56, 56) }, new Label("", Lettering.Number.At(44)), new Group());
        var grow = new ScaleAnimation { setInBegin = true, showUiAnimationInfo = new(0.3f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true } };
        var fade = new GroupFadeAnimation { hideUiAnimationInfo = new(0.3f, 0) { isNeedIgnoreTimeScale = true } };
        return new Row
        {
            Gap = 10, Rect = new Rect(Length.Full, 60), Children = { icon, text },
            Components = { group, grow, fade, new UpgradeUnitPopupItem { icon = icon, text = text, showScaleAnimation = grow, hideFadeAnimation = fade } },
        };
    });

    public static UpgradeUnitPopup Gains(Node lines) => new() { itemPrefab = gain, container = lines };
}
