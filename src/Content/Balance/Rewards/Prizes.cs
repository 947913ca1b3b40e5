using static Game.PackageRewardType;

namespace Content;

/// <summary>The words in which tables name what there is to win: <c>[Cards(4), Cards(4), Soldier().Sometimes(0.25f)]</c></summary>
internal static class Prizes
{
    public static Prize AnySkill { get; } = new(TowerSkill, 1);

    /// <summary>One that the player lacks, as long as there is any.</summary>
    public static Prize NewSkill { get; } = AnySkill with { Choice = RewardDropType.Closed };

    public static Prize Money(int count) => new(Currency, count) { Currency = CurrencyType.Money };
    public static Prize Gold(int count) => new(Currency, count) { Currency = CurrencyType.Gold };
    public static Prize Tickets(int count) => new(Currency, count) { Currency = CurrencyType.RewardTicket };

    /// <summary>A card to place on the field. Without a kind, any that the player's rank allows.</summary>
    public static Prize Soldier(PlayerUnitType kind = default) => new(Character, 1) { Soldier = kind };

    /// <summary>Of the kind that the player has fewest of: one that is new to him, if there is any.</summary>
    public static Prize NewSoldier { get; } = Soldier() with { Choice = RewardDropType.LessCount };

    /// <summary>For upgrades. Without a kind, all of one that the player has.</summary>
    public static Prize Cards(int count, PlayerUnitType kind = default) => new(CharacterUpgrade, count) { Soldier = kind };

    /// <summary>Of the kind that has fewest.</summary>
    public static Prize ScarceCards(int count) => Cards(count) with { Choice = RewardDropType.LessCount };

    /// <summary>Without a kind, all of one that the player has met.</summary>
    public static Prize TowerCards(int count, TowerUnitType kind = default) => new(TowerUpgrade, count) { Tower = kind, Choice = RewardDropType.Opened };
}
