using static Game.PackageRewardType;

namespace Content;

/// <summary>The cards that rise out of a package, one kind for each kind of reward.</summary>
internal static class PrizeCards
{
    private const float Width = 240;

    private static readonly CardFrame
        soldierFrame = new("Prizes/Soldier", RarityLook.Of(RarityType.Legendary)),
        soldierCardsFrame = new("Prizes/SoldierCards", new RarityLook(Colours.BlueLight, Colours.Blue, Colours.BlueDark)),
        towerCardsFrame = new("Prizes/TowerCards", new RarityLook(Colours.OrangeLight, Colours.Orange, Colours.OrangeDark)),
        currencyFrame = new("Prizes/Currency", new RarityLook(Colours.GreenLight, Colours.Green, Colours.GreenDark)),
        skillFrame = new("Prizes/Skill", RarityLook.Of(RarityType.Epic));

    /// <summary>Stays a little larger than it was.</summary>
    private static readonly Curve swelling = Curve.Through((0, 0), (0.25f, 1), (0.5f, 0.7f), (1, 0.35f));

    private static RewardNameSettings Named => new() { needShowRewardName = true, rectDelta = new Vector2(780, 120), maxTextSize = 52 };

    /// <summary>What a reward has gained, as it flies up.</summary>
    private static readonly Template<PackageRewardItemNotification> gain = new("Prizes/Gain", static () =>
    {
        var label = new Label("", Lettering.Title.At(40)) { Rect = new Rect() };
        var rise = new TweenPlayer
        {
            Make = static node => node.Rect.MoveYTo(node.Rect.Y + 120, 1.2f).SetEase(Ease.OutCubic).SetClock(TweenClock.Real)
                .OnDone(node, static node => node.Need<PackageRewardItemNotification>().Kill()),
        };
        var fade = new TweenPlayer { Make = static node => node.Need<Group>().FadeTo(0, 0.4f).SetDelay(0.8f).SetClock(TweenClock.Real) };
        return new Node
        {
            Rect = new Rect(420, 70) { Y = 150 }, Children = { label },
            Components = { new Group(), rise, fade, new PackageRewardItemNotification { notificationLabel = label, animations = { rise, fade } } },
        };
    });

    public static readonly Dictionary<PackageRewardType, ITemplate<PackageRewardUiItem>> Templates = new()
    {
        [Character] = Of("Soldier", soldierFrame, static card => new PackageRewardUiItemCharacter
        {
            mainIcon = card.Figure, mainText = card.Title, blickImage = Flash(card.WithAmount("+1")), newKindSign = NewSign(card),
        }),
        [CharacterUpgrade] = Of("SoldierCards", soldierCardsFrame, static card => new PackageRewardUiItemCharacterUpgrades
        {
            mainIcon = card.Figure, upgradeCardsMiniIcon = Sign(card), countText = Count(card),
            nameText = card.Title, blickImage = Flash(card), rewardNameSettings = Named,
        }),
        [Currency] = Of("Currency", currencyFrame, static card => new PackageRewardUiItemCurrency
        {
            mainIcon = Goods(card), currencyMiniIcon = Sign(card), countText = Count(card),
            nameText = card.Title, blickImage = Flash(card), rewardNameSettings = Named,
        }),
        [TowerUpgrade] = Of("TowerCards", towerCardsFrame, static card => new PackageRewardUiItemTowerUpgrades
        {
            mainIcon = card.Figure, upgradeCardsMiniIcon = Sign(card), countText = Count(card),
            nameText = card.Title, blickImage = Flash(card), rewardNameSettings = Named,
        }),
        [TowerSkill] = Of("Skill", skillFrame, static card =>
        {
            var description = new Label("", Lettering.Body.At(24) with { Colour = Colours.Text })
            {
                Wraps = true, Rect = new Rect(Length.Full - 28, Length.Full - 16),
            };
            card.Children.Add(new Panel(Panels.Cream with { Radius = 22, Depth = 6 })
            {
                Rect = new Rect(330, 120) { At = Spot.Bottom, Own = Spot.Top, Y = -14 }, Children = { description },
            });
            return new PackageRewardUiItemTowerSkill
            {
                mainIcon = Goods(card), mainText = card.Title, descriptionText = description, blickImage = Flash(card.WithAmount("+1")),
            };
        }),
    };

    public static readonly ITemplate[] All = [.. Templates.Values];

    private static Template<PackageRewardUiItem> Of(string name, CardFrame frame, Func<Card, PackageRewardUiItem> fill) =>
        WindowTemplate.Of<PackageRewardUiItem>($"Prizes/{name}", () =>
    {
        var card = new Card(RarityType.Common, Width);
        card.Frame.Picture = frame;
        var item = fill(card);
        item.showLongAnimation = new(0.45f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true };
        item.showFastAnimation = new(0.3f, 0) { curve = Springs.Overshoot, isNeedIgnoreTimeScale = true };
        item.hideFastAnimation = new(0.15f, 0) { ease = Ease.InCubic, isNeedIgnoreTimeScale = true };
        item.changeTextAnimationInfo = new(0.6f, 0) { ease = Ease.OutCubic, isNeedIgnoreTimeScale = true };
        item.highlightAnimation = new(0.2f, 0);
        item.packageRewardItemNotification = gain;
        item.boostAnimation = new TweenPlayer
        {
            Make = static node => node.ScaleTo(node.LocalScale * 1.35f, 0.6f).SetEase(swelling).SetClock(TweenClock.Real),
        };
        card.Components.Add(item.boostAnimation);
        card.Components.Add(item);
        return card;
    });

    private static Label Count(Card card)
    {
        var count = new Label("", Lettering.Number.At(46)) { Rect = new Rect(130, 58) { At = Spot.Top, X = 28, Y = -244 } };
        card.Children.Add(count);
        return count;
    }

    /// <summary>Before the count.</summary>
    private static Image Sign(Card card)
    {
        var sign = new Image { Rect = new Rect(58, 58) { At = Spot.TopLeft, X = 22, Y = -242 } };
        card.Children.Add(sign);
        return sign;
    }

    /// <summary>Things lie in the well; only figures look out of it.</summary>
    private static Image Goods(Card card)
    {
        card.Figure.Rect = new Rect(156, 156) { At = Spot.Bottom, Y = 42 };
        return card.Figure;
    }

    private static Node NewSign(Card card)
    {
        var sign = new Sticker("New!") { Rect = new Rect(130, 66) { At = Spot.TopRight, X = 30, Y = 26 } };
        card.Children.Add(sign);
        return sign;
    }

    private static Panel Flash(Card card)
    {
        var flash = new Panel(Panels.Flat(Colours.White) with { Radius = 32 }) { Colour = Colours.White.Fade(0) };
        card.Children.Add(flash);
        return flash;
    }
}
