namespace Content;

/// <summary>Something to win, in the words of <see cref="Prizes"/>. Wherever a record wants a reward, it takes one of these.</summary>
internal sealed record Prize(PackageRewardType Kind, int Count)
{
    /// <summary>A draw may come out at exactly 1.</summary>
    private const float Always = 1.01f;

    public CurrencyType Currency { get; init; }

    /// <summary>None leaves it open which one.</summary>
    public PlayerUnitType Soldier { get; init; }

    /// <summary>None leaves it open which one.</summary>
    public TowerUnitType Tower { get; init; }

    /// <summary>How one is chosen that is left open.</summary>
    public RewardDropType Choice { get; init; } = RewardDropType.Random;

    public float Chance { get; init; } = Always;

    /// <summary>Into which it falls when it is drawn: each may be of another kind.</summary>
    public int Parts { get; init; } = 1;

    public static implicit operator RewardInfo(Prize prize) => new()
    {
        packageRewardType = prize.Kind, minMaxCount = new(prize.Count, prize.Count),
        isMultipleReward = prize.Parts > 1, multipleRewardRange = new(prize.Parts, prize.Parts),
        currencyType = prize.Currency, characterType = prize.Soldier, towerUnitType = prize.Tower, rewardDropType = prize.Choice,
    };

    public static implicit operator PackageRewardInfo(Prize prize) => new() { rewardInfo = prize, chance = prize.Chance };
    public static implicit operator WaveRewardInfo(Prize prize) => new() { rewardInfo = prize };

    public Prize Sometimes(float chance) => this with { Chance = chance };

    public Prize InParts(int parts) => this with { Parts = parts };

    public Prize Times(int factor) => this with { Count = Count * factor, Chance = Math.Min(Chance * factor, Always) };
}
