using static Game.LoseWindowHintType;

namespace Content;

/// <summary>What tells how far the player has come.</summary>
public static partial class Kinds
{
    private static OrderedDictionary<int, CommonRankData> Ranks =>
        new(RankBadges.All.Select(static (badge, i) => KeyValuePair.Create(i + 1, new CommonRankData { mainSprite = badge, fieldSprite = badge })));

    private static OrderedDictionary<RarityType, CommonCardsRarityData> Rarities =>
        new(Enum.GetValues<RarityType>()[1..].Select(static rarity => KeyValuePair.Create(rarity, Rarity(rarity))));

    private static OrderedDictionary<LoseWindowHintType, CommonLoseWindowHintData> Hints => new()
    {
        [GetNewSoldiers] = Hint(GetNewSoldiers, Icons.Squad),
        [GetNewAbilities] = Hint(GetNewAbilities, Icons.Burst),
        [UpgradeSoldiers] = Hint(UpgradeSoldiers, Icons.Cards),
        [UpgradeTowers] = Hint(UpgradeTowers, Icons.Towers),
    };

    private static CommonCardsRarityData Rarity(RarityType rarity)
    {
        var look = RarityLook.Of(rarity);
        var panel = new PanelPicture($"RarityPanels/{rarity}", look.Frame);
        return new CommonCardsRarityData
        {
            localizationKey = Key("rarity", rarity), rarityColor = look.Main,
            cardUnitBackgroundSprite = look.CardFrame, titleFrameBackground = panel, iconBackground = panel, abilityIconBackgroundBorder = panel,
        };
    }

    private static CommonLoseWindowHintData Hint(LoseWindowHintType type, Icon icon) => new() { icon = icon, descriptionKey = Key("lose_hint", type) };
}
