namespace Content;

/// <summary>One of the nine places of the squad field: a mat on the ground, and whatever says why nobody can stand there yet.</summary>
internal static class FieldPlace
{
    public const float Side = 1.62f;

    private const float MetresPerUnit = 0.01f, Units = Side / MetresPerUnit, Sharpness = 1.3f;
    private const float SoldierTall = 1.6f;

    private static readonly PanelStyle
        mat = Flat(Colours.Cream.Fade(0.42f)) with { Outline = 5, Ink = Colours.Cream },
        shade = Flat(Colours.Shade.Fade(0.62f)),
        frame = Flat(Colours.White.Fade(0.35f)) with { Outline = 12, Ink = Colours.White };

    private static readonly Template<EffectHandler> opens = RewardEffects.ChestBurst.With(CardSounds.Unlocked, "Effects/PlaceOpens");

    public static CardVisualUnitPlace Build(int number, Vector3 at)
    {
        var pop = Appearing.Grow(seconds: 0.25f);
        var level = new Label("", Lettering.Number.At(46)) { Rect = new Rect() };
        var tag = new Node("Tag") { Rect = new Rect(), Components = { pop }, Children = { level } };
        var levelSign = new Signboard("Level", new Vector3(0, SoldierTall + 0.55f, 0), new Vector2(300, 70), tag);
        var marks = new Marks();
        var chosen = SignEffects.Chosen.Build();
        chosen.IsOn = false;
        var place = new CardVisualUnitPlace
        {
            needText = marks.Needed, rankText = marks.Rank, rankIcon = marks.Badge, placeCanvasGroup = marks.Group, lockIcon = marks.Lock,
            blackoutImage = marks.Shade, unlockPlaceButton = marks.Buy, showButtonBackgroundAnimation = marks.BuyAppears,
            priceText = marks.Price, priceCurrencyImage = marks.Currency, highlightEmptyPlaceAnimation = marks.FrameAppears, highlightImage = marks.Frame,
            blinkTargetColor = Colours.YellowLight, selectedEffect = chosen.Need<EffectHandler>(), showHideLevelAnimation = pop, levelText = level,
        };
        var node = new Node($"Place {number}")
        {
            Layer = Layer.MenuPlace, LocalPosition = at,
            Components = { new BoxCollider(Side, 0.1f, Side), new CapsuleCollider(0.42f, SoldierTall), place },
            Children = { marks.Lying, levelSign.Node, chosen },
        };
        place.openingEffectInfo = new EffectGenerationInfo { effect = opens, parent = node };
        return place;
    }

    private static PanelStyle Flat(Colour colour) => new(colour, colour, colour) { Radius = 34, Depth = 0, Outline = 0, Gloss = 0, Rim = 0, Shadow = 0 };

    /// <summary>What is painted on the ground. It begins as that of a locked place.</summary>
    private sealed class Marks
    {
        public Marks()
        {
            var price = new Row
            {
                Gap = 4, Rect = new Rect(Length.Full - 12, Length.Full),
                Children = { Currency, Price },
            };
            var key = new PushButton(Panels.Green with { Radius = 22, Depth = 8, Shadow = 0 })
            {
                Rect = new Rect(Units + 6, 84) { Y = 22 }, Components = { Buy, BuyAppears }, Children = { price },
            };
            Frame = new Panel(frame) { Rect = new Rect(), Components = { new Group(), FrameAppears } };
            var panel = new WorldPanel
            {
                Rect = new Rect(Units, Units), PixelsPerUnit = Sharpness, Components = { Group },
                Children = { new Panel(mat), Shade, Lock, Badge, Rank, Needed, key, Frame },
            };
            panel.Node.Layer = Layer.Sign;
            Lying = new Node("Lying")
            {
                LocalPosition = new Vector3(0, 0.03f, 0), LocalAngles = new Vector3(90, 0, 0), LocalScale = new Vector3(MetresPerUnit), Children = { panel },
            };
        }

        public Node Lying { get; }
        public Group Group { get; } = new();
        public Panel Shade { get; } = new(shade);
        public Image Lock { get; } = new(Icons.Lock) { Rect = new Rect(76, 76) { Y = 16 } };
        public Image Badge { get; } = new() { Rect = new Rect(76, 76) { Y = -22 } };
        public Label Rank { get; } = Word("squadfield_rank", 0);
        public Label Needed { get; } = Word("squadfield_needed", 1);
        public CustomButton Buy { get; } = new();
        public BaseAnimation BuyAppears { get; } = Appearing.Grow(seconds: 0.3f);
        public Image Currency { get; } = new() { Rect = new Rect(70, 70) };
        public Label Price { get; } = new("", Lettering.Number.At(50)) { Rect = new Rect(Length.Fit, Length.Full) };
        public Panel Frame { get; }
        public BaseAnimation FrameAppears { get; } = Appearing.Fade(seconds: 0.2f);

        /// <summary>Far up: a soldier on the place before it hides the lower half.</summary>
        private static Label Word(string key, int line) => new("", Lettering.Number.At(28))
        {
            Rect = new Rect(Length.Full - 16, 34) { At = Spot.Top, Y = -4 - 28 * line }, Components = { new LocalizationItemRichText { key = key } },
        };
    }
}
