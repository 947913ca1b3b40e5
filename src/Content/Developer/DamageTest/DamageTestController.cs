namespace Content;

/// <summary>Measures what the squad and a tower do to a group of targets, again and again if asked to.</summary>
public sealed class DamageTestController : Component
{
    private const float SecondsBeforeFirstLook = 2;

    /// <summary>Seconds over which damage is averaged.</summary>
    public float damageInfoUpdateFrequency = 3;

    /// <summary>Where the tower stands that is tried, and what holds the targets.</summary>
    public required Node towerPoint, unitsParent;
    public required DamageTestPlayerController damageTestPlayerController;
    public List<ITemplate<UpgradedTowerController>> upgradedTowerControllers = [];

    private readonly DamageTestUIController damageTestUIController = new();
    private readonly List<DamageInfo> damageInfos = [];
    private readonly HashSet<BaseUnit> killedUnits = [];
    private List<BaseUnit> units = [];
    private DamageInfo currentDamageInfo = new(0, 0);
    private UpgradedTowerController? towerInstance;

    /// <summary>Of the squad: since the last recovery, since the last average, and the highest average.</summary>
    private float totalDamage, damage, maxDamagePerSecond;

    private float Health => units.Sum(static unit => unit.CurrentHealth);

    protected override void Start()
    {
        units = unitsParent.GetAllBelow<BaseUnit>();
        foreach (var unit in units)
            unit.Initialize();
        Scenes.Active.Add(damageTestUIController);
        damageTestUIController.SetTowersValues(upgradedTowerControllers);
        damageTestUIController.SetMaxDamagePerSeconds(0);
        ForgetDamage();
        damageTestUIController.OnResetClicked += RecoverUnitsHealth;
        damageTestUIController.OnAutoTestClicked += StartLoop;
        damageTestUIController.OnTowersTestClicked += TestTower;
        damageTestPlayerController.OnIterationEnded += iteration =>
        {
            Note($"ITERATION {iteration + 1}");
            RecoverUnitsHealth();
        };
        damageTestPlayerController.OnLoopEnded += () => Note("COMPLETED");
        PlayerController.OnCharactersLanded += ListenToSquad;
        PlayerController.OnCharacterRespawned += ListenTo;
        Run(Measure());
    }

    protected override void Destroyed()
    {
        PlayerController.OnCharactersLanded -= ListenToSquad;
        PlayerController.OnCharacterRespawned -= ListenTo;
    }

    private IEnumerator<Wait> Measure()
    {
        yield return Wait.Seconds(SecondsBeforeFirstLook);
        TakeBaseline();
        foreach (var unit in units)
            unit.OnTakeDamage += _ => ShowTargets(currentDamageInfo with { CurrentHealth = Health });
        while (true)
        {
            yield return Wait.Seconds(damageInfoUpdateFrequency);
            var average = MathF.Round(damage / damageInfoUpdateFrequency);
            damage = 0;
            maxDamagePerSecond = MathF.Max(maxDamagePerSecond, average);
            damageTestUIController.SetAverageDamagePerSeconds(average);
            damageTestUIController.SetMaxDamagePerSeconds(maxDamagePerSecond);
        }
    }

    private void ListenToSquad() => PlayerController.Instance.AllCharacters.ForEach(ListenTo);

    /// <summary>Once, however often he comes back.</summary>
    private void ListenTo(BasePlayer member)
    {
        member.OnCausedDamage -= Member_OnCausedDamage;
        member.OnCausedDamage += Member_OnCausedDamage;
    }

    private void Member_OnCausedDamage(BaseUnit unit, float hit)
    {
        totalDamage += hit;
        damage += hit;
        damageTestUIController.SetTotalDamage(totalDamage);
        if (unit.CurrentHealth <= hit && killedUnits.Add(unit) && killedUnits.Count == units.Count)
            damageTestPlayerController.LoadNextIteration();
    }

    private void RecoverUnitsHealth()
    {
        killedUnits.Clear();
        foreach (var unit in units)
            unit.Respawn(false);
        ForgetDamage();
        TakeBaseline();
    }

    private void ForgetDamage()
    {
        totalDamage = 0;
        damageTestUIController.SetTotalDamage(0);
        damageTestUIController.SetAverageDamagePerSeconds(0);
    }

    private void TakeBaseline() => ShowTargets(new DamageInfo(Health, Health));

    private void ShowTargets(DamageInfo info) => damageTestUIController.SetDamageInfo(currentDamageInfo = info);

    private void StartLoop(uint rounds)
    {
        damageInfos.Clear();
        damageTestUIController.ClearResultViews();
        damageTestUIController.SetLoopStatusText("ITERATION 1");
        damageTestPlayerController.StartLoop(rounds);
    }

    private void Note(string status)
    {
        damageInfos.Add(currentDamageInfo);
        damageTestUIController.SetLoopStatusText(status);
        damageTestUIController.AddResultDamageInfo(currentDamageInfo);
        damageTestUIController.SetLoopAverageDamage(damageInfos.Average(static info => info.Damage));
        damageTestUIController.SetLoopMaxDamage(damageInfos.Max(static info => info.Damage));
    }

    private void TestTower(int index)
    {
        if (index < 0 || index >= upgradedTowerControllers.Count)
            return;
        var level = LevelManager.Instance.CurrentLevel!;
        if (towerInstance is not null)
        {
            level.upgradedUnits.Remove(towerInstance);
            towerInstance.DestroyGameObject();
        }
        towerInstance = upgradedTowerControllers[index].Create(towerPoint);
        level.upgradedUnits.Add(towerInstance);
        level.InitializeDefenceUnits(level.upgradedUnits, []);
        towerInstance.CreateMaxUnitDebug(); // nobody wants to pay for it
    }
}
