using static Game.PackageRewardType;

namespace Content;

/// <summary>What may be in a package, in two columns; and when the next new soldier or skill comes.</summary>
internal static class PackageContents
{
    private const float Width = 390, Height = 132;

    private static readonly Dictionary<PackageRewardType, ITemplate<ContainsPanelItem>> items = new()
    {
        [Character] = Item(Character, "New soldier", Icons.Soldier),
        [TowerSkill] = Item(TowerSkill, "New skill", Icons.Burst),
        [CharacterUpgrade] = Item(CharacterUpgrade, "Soldier cards", Icons.Cards),
        [TowerUpgrade] = Item(TowerUpgrade, "Tower cards", Icons.Towers),
        [Currency] = Item(Currency, ""),
    };

    public static readonly Template<GuaranteedRewardContainsPanel>
        /// <summary>For a small card: nothing but the promise.</summary>
        Promise = new("Windows/Shop/Promise", static () =>
        {
            var text = new Label("", Lettering.Number.At(34)) { Rect = new Rect() };
            return new Node
            {
                Rect = new Rect(), Children = { text },
                Components =
                {
                    new GuaranteedRewardContainsPanel { newCharacterText = text, rewardParentTransform = new(), specialRewardParentTransform = new() },
                },
            };
        }),

        AllWithPromise = new("Windows/Shop/ContentsWithPromise", static () =>
        {
            var text = new Label("", Lettering.Number.At(44)) { Rect = new Rect(Length.Full, 60) { At = Spot.Top } };
            var (main, rare) = (Group(Spot.Left), Group(Spot.Right));
            return new Node
            {
                Rect = new Rect(), Children = { text, main, rare },
                Components =
                {
                    new GuaranteedRewardContainsPanel
                    {
                        newCharacterText = text, rewardParentTransform = main, specialRewardParentTransform = rare, containsPanelItems = new(items),
                    },
                },
            };
        });

    public static readonly Template<ContainsPanel> All = new("Windows/Shop/Contents", static () =>
    {
        var (main, rare) = (Group(Spot.Left), Group(Spot.Right));
        return new Node
        {
            Rect = new Rect(), Children = { main, rare },
            Components = { new ContainsPanel { rewardParentTransform = main, specialRewardParentTransform = rare, containsPanelItems = new(items) } },
        };
    });

    private static Column Group(Vector2 side) => new() { Gap = 20, Align = Spot.Top, Rect = new Rect(Width, Length.Full - 84) { At = side, Y = -42 } };

    private static Template<ContainsPanelItem> Item(PackageRewardType kind, string name, IPicture? picture = null) =>
        WindowTemplate.Of<ContainsPanelItem>($"Shop/Content{kind}", () =>
        {
            var icon = new Image(picture) { Rect = new Rect(92, 92) { At = Spot.Left, X = 18 } };
            var title = new Label(name, Lettering.Strong.At(32)) { Align = Spot.Left, Rect = new Rect(Length.Full - 140, 48) { At = Spot.TopLeft } };
            var amount = new Label("", Lettering.Figure.At(44)) { Align = Spot.Left, Rect = new Rect(Length.Full - 140, 56) { At = Spot.BottomLeft } };
            title.Rect.AnchoredPosition = new Vector2(126, -18);
            amount.Rect.AnchoredPosition = new Vector2(126, 18);
            return new Panel(Panels.Cream with { Radius = 28, Depth = 8 })
            {
                Rect = new Rect(Length.Full, Height), Children = { icon, title, amount },
                Components = { new ContainsPanelItem { icon = icon, contentNameText = title, contentText = amount } },
            };
        });
}
