namespace Player;

/// <summary>How somebody fared in a level: his tries, and of the last one the base's health and the seconds.</summary>
internal readonly record struct Chapter(int Level, int Tries, bool IsWon, float Base, double Seconds)
{
    /// <summary>The land in which it lies: from the 31st level on each player has his own order.</summary>
    public string? Land { get; init; }

    /// <summary>What the base lost in each wave; less than nothing if it was repaired.</summary>
    public float[] Waves { get; init; } = [];

    /// <summary>With whom he went into it, and what he had earned since the last one.</summary>
    public int Soldiers { get; init; }
    public double SoldierLevel { get; init; }

    /// <summary>Of the cards of all towers that he has met.</summary>
    public double TowerLevel { get; init; }

    /// <summary>His combat power, as a share of what the level recommends.</summary>
    public float Power { get; init; }
    public int Rank { get; init; }
    public int Money { get; init; }

    /// <summary>Advertisements since the last one.</summary>
    public int Watched { get; init; }

    public override string ToString() => string.Create(null, $"level={Level} land={Land} {(IsWon ? "won" : "lost")} tries={Tries} base={Base:0.00} "
        + $"minutes={Seconds / 60:0.0} soldiers={Soldiers}x{SoldierLevel:0.0} towers={TowerLevel:0.0} "
        + $"power={Power:0.00} rank={Rank} money={Money} watched={Watched}");
}
