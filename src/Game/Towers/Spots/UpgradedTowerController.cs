namespace Game;

/// <summary>A place on which the player builds a tower, and then makes it better.</summary>
public class UpgradedTowerController : BaseResourceCollectorController
{
    public TowerUnitType upgradedUnitType;
    public DefenceUnitUpgrades defenceUnitUpgrades = null!;

    /// <summary>Degrees by which the tower is turned on its spot.</summary>
    public float localYEulerAnglesForUnit;

    /// <summary>Factors of the price of each step; set by the level.</summary>
    public List<float>? priceCoefficients;

    /// <summary>Steps bought: 0 while there is no tower.</summary>
    protected int nextUpgradeIndex;
    protected BaseUnit? spawnedUnit;

    /// <summary>A tower was bought. Not for one that a save brings back.</summary>
    public event Action<UpgradedTowerController, BaseUnit>? OnSpawned;

    /// <summary>A step was bought: the number of steps now.</summary>
    public event Action<int>? OnUpgraded;

    public BaseUnit? SpawnedUnit => spawnedUnit;
    public int UpgradeLevel => nextUpgradeIndex;

    /// <summary>Shows the spot.</summary>
    public virtual void Activate() => Node.IsOn = true;

    /// <param name="isByInitialize">a save brings it back: no event, no effect</param>
    public virtual void SpawnUnit(bool isByInitialize) => nextUpgradeIndex = 1;

    /// <param name="isByInitialize">a save brings it back: no event, no effect</param>
    public virtual void UpgradeUnit(bool isByInitialize) => nextUpgradeIndex++;

    public virtual void CreateMaxUnitDebug() { }

    public virtual void SpawnAllResourcesDebug() { }

    protected void RaiseSpawned(BaseUnit tower) => OnSpawned?.Invoke(this, tower);
    protected void RaiseUpgraded() => OnUpgraded?.Invoke(nextUpgradeIndex);
}
