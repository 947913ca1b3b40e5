namespace Player;

/// <summary>
/// Measures what every soldier, tower and vehicle does to one target, beside what it promises: damage of all its shots, rate and critical hits.
/// Where the two differ by more than a tenth at the distance that suits a weapon best, shots miss, burn on, or come later than promised.
/// Whoever sees his target and never hits it is named.
/// </summary>
internal static class MeasuringRange
{
    /// <summary>So many that luck with critical hits hardly counts.</summary>
    private const int Shots = 150;

    private const float WarmUp = 2, SecondsToComeOut = 8, Endless = 1e7f, MostApart = 0.1f;

    /// <summary>Metres to the target.</summary>
    private static readonly float[] distances = [1.3f, 2.5f, 5, 8, 11];

    private static readonly int[] soldierLevels = [1, 5, 10], towerLevels = [1, 10], towerStars = [1, 2, 3, 4];

    /// <summary>Beside the map, where nothing stands in the way.</summary>
    private static readonly Vector3 besideMap = new(300, 0, 0);

    public static int Measure()
    {
        var areTrue = true;
        Console.WriteLine($"{"",-26}{"promised",10}{string.Concat(distances.Select(static metres => $"{$"{metres} m",8}"))}");
        foreach (var soldier in SquadTemplate.Characters.GetCharactersByWeather(WeatherType.Default)!)
        {
            var type = soldier.Authored.characterType;
            foreach (var level in soldierLevels)
                areTrue &= Report($"{type} {level}", distance => ShootAsSoldier(type, level, distance));
        }
        foreach (var kind in TowerKinds.All)
        {
            foreach (var level in towerLevels)
            {
                foreach (var stars in towerStars)
                    areTrue &= Report($"{kind.Type} {level}, {stars} stars", distance => ShootAsTower(kind, level, stars, distance));
            }
        }
        for (var i = 0; i < Vehicles.Alone.Count; i++)
        {
            var number = i;
            areTrue &= Report(Vehicles.Alone[number].ShortName, distance => ShootAsVehicle(number, distance));
        }
        return areTrue ? 0 : 1;
    }

    private static bool Report(string name, Func<float, Result> shoot)
    {
        Result[] results = [.. distances.Select(shoot)];
        var (measured, promised, _) = results.MaxBy(static result => result.Measured);
        var isTrue = MathF.Abs(measured - promised) <= promised * MostApart;
        var missed = string.Join(" and ", distances.Where((_, i) => results[i] is { Measured: 0, SeesTarget: true }).Select(static metres => $"{metres} m"));
        Console.WriteLine($"{name,-26}{promised,10:0.0}{string.Concat(results.Select(static result => $"{result.Measured,8:0.0}"))}"
            + (isTrue ? "" : "  <") + (missed == "" ? "" : $"  hits nobody at {missed}"));
        return isTrue && missed == "";
    }

    private static Result ShootAsSoldier(PlayerUnitType type, int level, float distance)
    {
        Open(type, level);
        var squad = PlayerController.Instance;
        var soldier = PlayerController.Instance.AllCharacters[0];
        return Shoot(soldier, soldier.FireRate, Before(squad, distance), Promise(
            soldier.BulletController!.BulletsCount * Shown(CharacterParameterType.Damage), Shown(CharacterParameterType.FireRate),
            Shown(CharacterParameterType.CriticalChance)));

        float Shown(CharacterParameterType parameter) => UnitCardsInfoManager.GetUnitParameterByLevel(type, parameter, level);
    }

    private static Result ShootAsVehicle(int number, float distance)
    {
        Open(PlayerUnitType.Soldier, 1);
        var squad = PlayerController.Instance;
        squad.ChangeCharactersToVehicle(number);
        Run(WarmUp);
        var vehicle = squad.AllCharacters[0];
        return Shoot(vehicle, vehicle.FireRate, Before(squad, distance), Promise(
            vehicle.BulletController!.BulletsCount * vehicle.Damage, vehicle.FireRate, vehicle.CriticalChance));
    }

    /// <summary>On the ground, over which the squad's own place hovers.</summary>
    private static Vector3 Before(PlayerController squad, float distance) => squad.Position with { Y = 0, Z = squad.Position.Z + distance };

    private static Result ShootAsTower(TowerKind kind, int level, int stars, float distance)
    {
        Open(PlayerUnitType.Soldier, 1);
        TowerCardsStorage.ChangeUpgradeLevel(kind.Type, level);
        Scenes.Active.Add(new Node
        {
            Layer = Layer.Ground, LocalPosition = besideMap, Components = { new BoxCollider(100, 2, 100) { Centre = new Vector3(0, -1, 0) } },
        });
        var spot = kind.Spot.Create(besideMap, Quaternion.Identity);
        spot.Initialize();
        spot.SpawnUnit(isByInitialize: true);
        while (spot.UpgradeLevel < stars && !spot.IsFullUpgraded)
            spot.UpgradeUnit(true);
        var shown = spot.defenceUnitUpgrades.GetAllParameters(stars, level, spot, out _);
        var promise = Promise(shown[CharacterParameterType.Damage], shown[CharacterParameterType.FireRate], shown[CharacterParameterType.CriticalChance]);
        var target = besideMap + Vector3.UnitZ * distance;
        if (spot.SpawnedUnit is BaseCharacter gun)
            return Shoot(gun, gun.FireRate, target, promise);
        Run(SecondsToComeOut);
        var soldiers = ((SoldierBarrackUnit)spot.SpawnedUnit!).CurrentSoldiersCount;
        return Shoot(null, shown[CharacterParameterType.FireRate], target, promise * soldiers); // shown is one of them
    }

    private static void Open(PlayerUnitType type, int level)
    {
        App.Reset(new AppOptions { Seed = 1 });
        QanApp.Begin(static () => new OwnSdk());
        SaveManager.CardsSavedInfos =
            [new CardSavedInfo { key = "range", characterType = type, cardLevel = level, isEquipped = true, cardRarity = RarityType.Common }];
        UnitCardsStorage.Clear();
        Scenes.Load(ScenesNames.MAIN_SCENE_NAME);
        do
            Run(0.1f);
        while (!PlayerController.IsInstanceExist || PlayerController.Instance.MainPointToFollow is not { CanMove: true });
    }

    /// <summary>Critical hits count twice.</summary>
    private static float Promise(float damage, float shotsPerSecond, float criticalChance) => damage * shotsPerSecond * (1 + criticalChance);

    private static Result Shoot(BaseCharacter? shooter, float shotsPerSecond, Vector3 place, float promised)
    {
        var kind = Assets.All<ITemplate<Enemy>>().First(static enemy => enemy.Authored.characterType == EnemyUnitType.Soldier);
        var target = kind.Create(place, Quaternion.Identity);
        Run(Clock.PhysicsStep); // he wakes with the health of his kind
        target.MaxHealthPoints = Endless;
        target.Damage = 0;
        target.SetCurrentHealth(Endless);
        target.Rigidbody!.IsKinematic = true; // he has no way to go, on which he would get back on his feet after a blast
        Run(WarmUp);
        var before = target.CurrentHealth;
        var seconds = Shots / shotsPerSecond;
        Run(seconds);
        return new((before - target.CurrentHealth) / seconds, promised, SeesTarget: shooter?.TargetUnit == target);
    }

    private static void Run(float seconds)
    {
        for (; seconds > 0; seconds -= Clock.PhysicsStep)
            App.Frame(Clock.PhysicsStep);
    }

    /// <summary>Damage a second.</summary>
    private readonly record struct Result(float Measured, float Promised, bool SeesTarget);
}
