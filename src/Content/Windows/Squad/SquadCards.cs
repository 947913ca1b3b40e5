namespace Content;

/// <summary>The cards of the player's soldiers. A tapped one lays out two keys below itself.</summary>
internal static class SquadCards
{
    public const float Width = 226, Height = 303;

    /// <summary>How far the keys of an open card reach below it.</summary>
    public const float Tray = 190;

    private const float KeyHeight = 82;

    private static readonly Template<UnitCardKeys> keys = new("Cards/SoldierKeys", static () =>
    {
        var use = Key();
        var look = Key();
        var unfold = Appearing.Fade(seconds: 0.1f);
        return new Panel(Panels.Cream with { Radius = 30, Depth = 10 })
        {
            CatchesPresses = true, Rect = new Rect(Length.Full, Tray + 60) { At = Spot.Bottom, Y = -Tray },
            Components =
            {
                new Group(), unfold,
                new UnitCardKeys
                {
                    equipButton = Dual(use, Panels.Green, Panels.Orange, "unitcard_use", "unitcard_remove"),
                    infoUpgradeButton = Dual(look, Panels.Blue, Panels.Green, "unitcard_info", "unitcard_upgrade"), showHideAnimation = unfold,
                },
            },
            Children =
            {
                new Column { Gap = 6, Align = Spot.Bottom, Margins = new Margins(12, 12, 0, 18), Rect = new Rect(), Children = { use, look } },
            },
        };
    });

    public static readonly Template<UnitCard> Soldier = new("Cards/Soldier", static () =>
    {
        var card = new Card(RarityType.Common, Width);
        var gathered = new Image();
        var below = new Node("Keys") { Rect = new Rect() };
        var choose = new CustomButton();
        var press = new Button();
        var grow = Growth();
        var standing = new Image(Icons.Check) { Rect = new Rect(76, 76) { At = Spot.TopRight, X = 16, Y = 18 } };
        press.Clicked += static _ => CardSounds.Lifted.Play();
        foreach (var component in (Component[])[press, choose, grow])
            card.Components.Add(component);
        card.Children.Add(below);
        below.Order = 0;
        card.Children.Add(standing);
        return card.Growing(new UnitCard
        {
            cardMainButton = choose, mainBackgroundImage = card.Frame, unitImage = card.Figure, cardsImage = gathered, equippedMark = standing,
            bounceSelectAnimation = grow, keysPrefab = keys, keysParent = below,
        }, gathered);
    });

    private static TextButton Key() => new("", size: 36) { Rect = new Rect(Length.Full, KeyHeight), Components = { new CustomButton() } };

    private static DualButton Dual(TextButton key, PanelStyle first, PanelStyle second, string firstText, string secondText) => new()
    {
        customButton = key.Node.Need<CustomButton>(), text = key.Caption, image = key.Panel,
        firstStateSprite = Low(first), secondStateSprite = Low(second), firstStateTextKey = firstText, secondStateTextKey = secondText,
    };

    private static PanelStyle Low(PanelStyle style) => style with { Radius = 24, Depth = 9, Shadow = 0 };

    private static ScaleAnimation Growth() => new()
    {
        beginScale = 1, endScale = 1.05f,
        showUiAnimationInfo = new(0.16f, 0) { ease = Ease.OutBack, isNeedIgnoreTimeScale = true },
        hideUiAnimationInfo = new(0.1f, 0) { isNeedIgnoreTimeScale = true },
    };
}
