namespace Game;

/// <summary>Sends a few enemies now and then who belong to no wave, from one of several places.</summary>
public sealed class SpawnUnitInRandomPlaceController : Component, IFrameStep
{
    /// <summary>The first ones come after a time of their own.</summary>
    public bool isNeedSpecialDelayBeforeFirstEnemy;

    /// <summary>Seconds.</summary>
    public float delayBeforeFirstEnemy;
    public MinMaxValue minMaxDelayBetweenSpawn = new();

    /// <summary>Of one batch, without the upper end.</summary>
    public MinMaxInt minMaxEnemyCount = new();
    public List<EnemyByWeight> enemyByWeights = [];
    public List<SpawnPlaceInfo> spawnInfos = [];

    /// <summary>Where those go who have no route.</summary>
    public Node? baseTransform;

    /// <summary>With it, they only come while a wave is running: nobody grows rich by waiting for them.</summary>
    public WaveController? waveController;

    /// <summary>The next batch: its place, and the seconds until it comes.</summary>
    private SpawnPlaceInfo? nextPlace;
    private float wait;

    public bool IsNeedSpawn { get; set; } = true;

    public void Initialize(Node baseTransform) => this.baseTransform = baseTransform;

    public void SpawnByInfo(SpawnPlaceInfo placeInfo)
    {
        var taken = new List<Vector3>();
        for (var left = minMaxEnemyCount.RandomValue(); left > 0; left--)
        {
            if (GetRandomUnit() is not { } template)
                continue;
            var unit = Pool.Take(template, Entrances.FindRoom(taken, placeInfo.GetRandomPosition), Quaternion.Identity, Node);
            unit.Initialize();
            unit.Respawn(false);
            if (unit is Enemy enemy)
                enemy.SetMovementByPoints(placeInfo.pointsForEnemies is { Count: > 0 } route ? route : [baseTransform!], float.PositiveInfinity, false);
        }
    }

    public SpawnPlaceInfo? RandomSpawnPlaceInfo() =>
        Choose(spawnInfos, static place => place.weight) ?? (spawnInfos.Count > 0 ? Dice.Game.Pick(spawnInfos) : null);

    public ITemplate<BaseUnit>? GetRandomUnit() => Choose(enemyByWeights, static entry => entry.weight)?.unit;

    void IFrameStep.FrameStep()
    {
        if (!IsNeedSpawn || baseTransform is null || nextPlace is not { } place || waveController is { IsWaveRunning: false })
            return;
        wait -= Clock.FrameSeconds;
        if (wait > 0)
            return;
        PrepareNext();
        SpawnByInfo(place);
    }

    protected override void Start()
    {
        PrepareNext();
        if (isNeedSpecialDelayBeforeFirstEnemy)
            wait = delayBeforeFirstEnemy;
    }

    private void PrepareNext() => (nextPlace, wait) = (RandomSpawnPlaceInfo(), minMaxDelayBetweenSpawn.RandomValue());

    /// <summary>Each as often as its weight says. Null when there is nothing, or rounding has left nothing.</summary>
    private static T? Choose<T>(List<T> from, Func<T, float> weight) where T : class
    {
        var rest = Dice.Game.Between(0, from.Sum(weight));
        var mixed = new List<T>(from);
        Dice.Game.Shuffle(mixed);
        foreach (var entry in mixed)
        {
            rest -= weight(entry);
            if (rest <= 0)
                return entry;
        }
        return null;
    }

    public sealed class SpawnPlaceInfo
    {
        /// <summary>Half of its size.</summary>
        public Vector3 spawnBorders;
        public required Node spawnPlace;

        /// <summary>None: straight to the base.</summary>
        public List<Node> pointsForEnemies = [];
        public float weight = 1;

        public Vector3 GetRandomPosition()
        {
            var place = spawnPlace.Position + Dice.Game.Between(-spawnBorders, spawnBorders);
            return place with { Y = 0 };
        }
    }

    public sealed class EnemyByWeight
    {
        public required ITemplate<BaseUnit> unit;
        public float weight = 1;
    }
}
