using static Game.NotificationPriority;
using static Game.PackageType;

namespace Content;

/// <summary>What the menu marks, and how. Whoever adds a kind adds it here.</summary>
internal static class MenuBadges
{
    private const float Side = 58;

    /// <summary>Near its upper right corner, and clear of what stands above it.</summary>
    private static readonly Vector2 onKey = new(0.46f, 0.38f);

    private static readonly PanelPicture red = Back("Red", Panels.Red), green = Back("Green", Panels.Green), purple = Back("Purple", Panels.Purple);

    private static readonly Template<AlertElement> badge = new("Widgets/MenuBadge", static () =>
    {
        var (back, icon) = (new Image(), new Image { Rect = new Rect(Side, Side - 16) });
        var text = new Label("", Lettering.Number.At(34) with { Outline = 3, Drop = 1 }) { Rect = new Rect(Length.Fit + 42, Length.Full) { Y = 2 } };
        var face = new Row { Rect = new Rect(Length.Fit, Side), Children = { icon, text }, Components = { back, new Nudging() } };
        return new Node("Badge")
        {
            Rect = new Rect(0, 0), Children = { face }, Components = { new AlertElement { backgroundImage = back, iconImage = icon, alertText = text } },
        };
    });

    public static MenuNotificationsController For(MainMenuManager menu) => new()
    {
        sharedNotificationInfo = new() { mainMenuManager = menu, alertPrefab = badge }, notificationInfos = OpenParts.Shop ? Shop : [],
    };

    private static List<NotificationInfo> Shop =>
    [
        InShop(new ShopPurchaseNotificationInfo
        {
            priority = Medium, alertText = "badge_attention", alertBackgroundSprite = red, packageTypes = { Squad, SquadVip, Tower, TowerVip },
        }),
        InShop(new ShopGiftNotificationInfo
        {
            priority = High, order = 40, alertIconSprite = Icons.Gift, alertBackgroundSprite = green, packageTypes = { Squad, Tower },
        }),
        InShop(new ShopAdsNotificationInfo
        {
            priority = High, order = 20, alertIconSprite = Icons.Film, alertBackgroundSprite = purple, packageTypes = { SeparatedThankU },
        }),
    ];

    private static PanelPicture Back(string name, PanelStyle style) => new($"Badges/{name}", Badge.Shaped(style));

    private static NotificationInfo InShop(NotificationInfo info)
    {
        info.partType = MenuPartType.Shop;
        info.panelOffset = onKey;
        return info;
    }
}
