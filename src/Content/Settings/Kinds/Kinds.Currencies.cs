using static Game.CurrencyType;

namespace Content;

public static partial class Kinds
{
    private static OrderedDictionary<CurrencyType, CommonCollectableResourceData> Currencies => new()
    {
        [Money] = Currency(Money, Icons.Money, 0xFFD23F, FlyingPieces.Money, Pickups.Money, isLostWithWave: true),
        [Steel] = Currency(Steel, Icons.Steel, 0xB8C4D0, FlyingPieces.Steel, Pickups.Steel, belongsToLevel: true),
        [Gold] = Currency(Gold, Icons.Gold, 0xFFA51E, FlyingPieces.Gold, Pickups.Gold, hides: true, isLostWithWave: true),
        [RankPoint] = Currency(RankPoint, Icons.RankPoint, 0x7FD4FF, FlyingPieces.RankPoint, hides: true, belongsToLevel: true),
        [RewardTicket] = Currency(RewardTicket, Icons.Ticket, 0xE56CFF, FlyingPieces.Ticket),
        [Ads] = Currency(Ads, Icons.Report, Colour.White),
    };

    /// <param name="piece">flies to its balance</param>
    /// <param name="pickup">lies about in levels</param>
    /// <param name="hides">its balance goes when nothing happens to it for a while</param>
    private static CommonCollectableResourceData Currency(
        CurrencyType type, Icon icon, Colour colour, Template<BaseAnimation>? piece = null, Template<Resource>? pickup = null,
        bool hides = false, bool belongsToLevel = false, bool isLostWithWave = false) => new()
    {
        resourceKey = Key("resource", type), mainIcon = icon, highQualityMainIcon = icon, iconForRewardItem = icon, notificationColor = colour,
        flyUiObjectPrefab = piece, resourcePrefab = pickup, shouldHideCurrencyBar = hides,
        belongsToLevel = belongsToLevel, isLostWithWave = isLostWithWave,
    };
}
