namespace Player;

/// <summary>
/// One player's way through the game, from his first start on.
/// He comes twice a day, stays until he has won a level or had enough of it, and spends all he earns.
/// </summary>
internal sealed class Career(PlayOptions options, int seed)
{
    /// <summary>Beyond <see cref="FairTries"/> he stands before a wall; after the last one he gives up the game.</summary>
    public const int FairTries = 3, MostTries = 9;

    /// <summary>Seconds of one visit after which nothing more will come.</summary>
    private const double LongestVisit = 3600;

    /// <summary>Whatever a game needs is there by then: from here on only the room for larger battles may grow.</summary>
    private const int IsSettledIn = 5;
    private const double MostGrowth = 1.05;

    /// <summary>In one battle. Whoever cannot drive off those who shoot at his base gives it up in the end.</summary>
    private const int MostRepairs = 5;

    private static readonly TimeSpan betweenVisits = TimeSpan.FromHours(12);

    private readonly Store store = new();
    private readonly Temper temper = options.Temper;

    /// <summary>Before each wave of the level, and at its end.</summary>
    private readonly List<float> baseHealth = [];
    private DateTime date = new(2030, 1, 7, 8, 0, 0);
    private int tries, triesToday, money, earned, watched, repairs;
    private bool hasWonToday;
    private double began, settled;
    private Chapter start;

    public List<Chapter> Chapters { get; } = [];

    /// <summary>How often he watched an advertisement, by what it was for.</summary>
    public Dictionary<string, int> Offers { get; } = [];

    /// <summary>What ended it before its time; null if nothing did.</summary>
    public string? Fault { get; private set; }

    private bool IsOver => Fault is not null || Chapters.Count >= options.Levels || tries >= (temper.IsIdle ? FairTries : MostTries);

    private static bool IsOnFarm => ModesUtility.CurrentMode == ModeType.FarmMode;

    public void Play()
    {
        for (; !IsOver; date += betweenVisits)
            Visit();
        if (tries > 0 && Fault is null)
            Chapters.Add(start with { Tries = tries });
    }

    private void Visit()
    {
        using var screen = options.IsInWindow && Chapters.Count + 1 >= options.Level ? new WindowedGame("Tin Brigade", options.Place) : null;
        App.Reset(new AppOptions
        {
            Seed = (seed * 100 + Chapters.Count) * 10 + tries, Store = store, StartDate = date, Draw = screen is null ? null : screen.Draw,
        });
        QanApp.Begin(() => new OwnSdk { Watches = Watch });
        triesToday = 0;
        hasWonToday = false;
        money = SaveManager.GetCurrency(CurrencyType.Money);
        LevelManager.OnLevelCreated += _ => Enter();
        LevelManager.OnLevelPrepareEnd += Decide;
        CurrencyManager.OnCurrencyPrefsValueChanged += Count;
        WaveController.OnWaveStartSpawn += (_, _) => Look();
        Scenes.Load(0);
        if (screen is not null)
            Preparation.Begin();
        var visit = $"{Chapters.Count + 1}-{tries + 1}";
        var diary = screen is not null && options.Pictures is { } pictures ? new Diary(screen, Path.Combine(pictures, visit)) : null;
        var player = new CareerPlayer(seed, temper);
        while (Fault is null && !(player.IsReadyToPlay && (hasWonToday || triesToday >= FairTries)))
        {
            player.Step();
            if (screen is null)
                App.Frame(Clock.PhysicsStep);
            else
                screen.Step();
            diary?.Look();
            if (Clock.RealSeconds > LongestVisit || screen is { IsClosed: true })
                Fault = $"is stuck in level {ProgressManager.CurrentLevelNumber} at {string.Join(", ", [.. Scenes.FindAll<BaseWindow>(), .. FindEnemies()])}";
        }
        if (hasWonToday && (Chapters.Count == IsSettledIn || Chapters.Count == options.Levels))
            MeasureMemory();
        if (Log.ErrorCount > 0)
            Fault ??= "has seen an error";
        App.Quit();
    }

    private static IEnumerable<string> FindEnemies() => Scenes.FindAll<Enemy>().Where(static enemy => enemy.IsAlive)
        .Select(static enemy => $"{enemy.Node.Name} {enemy.Position:0}");

    private void MeasureMemory()
    {
        var megabytes = GC.GetTotalMemory(forceFullCollection: true) / 1e6;
        Console.WriteLine($"seed={seed} memory_megabytes={megabytes:0.0}");
        if (Chapters.Count == IsSettledIn)
            settled = megabytes;
        else if (Chapters.Count > IsSettledIn && megabytes > settled * MostGrowth)
            Fault = "holds more and more memory";
    }

    private void Enter()
    {
        baseHealth.Clear();
        repairs = 0;
        if (IsOnFarm)
            return;
        var squad = UnitCardsStorage.UnitsCards.FindAll(static card => card.isEquipped);
        var recommended = LevelsSequence.GetCurrentLevelCombatPower();
        began = Clock.Seconds;
        start = new Chapter
        {
            Level = ProgressManager.CurrentLevelNumber, Land = LevelManager.Instance.CurrentLevel!.Node.Name,
            Soldiers = squad.Count, SoldierLevel = squad.Average(static card => card.cardLevel),
            TowerLevel = TowersInfoManager.GetOpenedTowers().Average(static type => TowerCardsStorage.GetTowerCardInfo(type, false).levelNumber),
            Power = recommended > 0 ? CombatPowerUtility.GetTotalCombatPower() / (float)recommended : 0,
        };
    }

    private void Decide(bool isWin)
    {
        if (IsOnFarm)
            return;
        tries++;
        triesToday++;
        if (!isWin)
        {
            Console.WriteLine($"seed={seed} level={start.Level} land={start.Land} lost in wave={LevelManager.Instance.CurrentLevel!.WaveController.NextWaveIndex}");
            return;
        }
        Look();
        Chapters.Add(start with
        {
            Tries = tries, IsWon = true, Base = baseHealth[^1], Waves = [.. baseHealth.Zip(baseHealth[1..], static (before, after) => before - after)],
            Seconds = Clock.Seconds - began,
            Rank = RankManager.RankLevel, Money = earned, Watched = watched,
        });
        Console.WriteLine($"seed={seed} {Chapters[^1]}");
        tries = 0;
        earned = watched = 0;
        hasWonToday = true;
    }

    private void Look() => baseHealth.Add(LevelManager.Instance.CurrentLevel!.MainBase.CurrentHealthFactor);

    private bool Watch(string offer)
    {
        if (offer == PlexaApp.RewardedHealBase && ++repairs > MostRepairs)
            return false;
        watched++;
        Offers[offer] = Offers.GetValueOrDefault(offer) + 1;
        return temper.TakesOffers;
    }

    private void Count(CurrencyType type, int amount)
    {
        if (type != CurrencyType.Money)
            return;
        earned += Math.Max(0, amount - money);
        money = amount;
    }
}
