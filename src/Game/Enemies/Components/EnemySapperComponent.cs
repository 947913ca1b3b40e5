namespace Game;

/// <summary>Leaves mines behind on the way, and some more at death.</summary>
public sealed class EnemySapperComponent : EnemyComponent, IFrameStep
{
    public ITemplate<Mine>? minePrefab;

    /// <summary>Where the mines leave the hand.</summary>
    public Node minesSpawnPlace = null!;

    /// <summary>Metres walked between two salvos.</summary>
    public MinMaxValue distanceToThrowMines = new();

    /// <summary>Metres per second.</summary>
    public float mineSpeed;

    /// <summary>In a salvo; a piece of one counts as one.</summary>
    public float minesCount = 1;

    /// <summary>Seconds, whatever the game's speed.</summary>
    public float delayBetweenThrows;

    /// <summary>Metres behind the sapper for the first mine, and from each to the next.</summary>
    public float throwBackwardOffset;

    /// <summary>How high they fly.</summary>
    public float yControlPointOffset;

    /// <summary>Where those at death land, seen from here.</summary>
    public List<Vector3> deathMinesOffsets = [];

    private bool canDropMines;
    private Vector3 previousPosition;
    private float passedDistance, currentDistanceToThrowMines;

    public override void Initialize(Enemy enemy)
    {
        base.Initialize(enemy);
        canDropMines = false;
        passedDistance = 0;
        currentDistanceToThrowMines = distanceToThrowMines.RandomValue();
    }

    public override void OnParachuteLand() => (canDropMines, previousPosition) = (true, connectedEnemy.Position);

    public override void Kill()
    {
        foreach (var offset in deathMinesOffsets)
            ThrowMine(Node.ToWorldPoint(offset));
        canDropMines = false;
    }

    void IFrameStep.FrameStep()
    {
        if (!canDropMines)
            return;
        var position = connectedEnemy.Position;
        passedDistance += Vector3.Distance(previousPosition, position);
        previousPosition = position;
        if (passedDistance < currentDistanceToThrowMines)
            return;
        passedDistance = 0;
        currentDistanceToThrowMines = distanceToThrowMines.RandomValue();
        for (var i = 0; i < minesCount; i++)
            Tweens.Delay(i * delayBetweenThrows, (this, i), static late => late.Item1.ThrowBehind(late.i)).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    private void ThrowBehind(int index) =>
        ThrowMine(connectedEnemy.Position - throwBackwardOffset * (index + 1) * connectedEnemy.Node.Forward);

    /// <summary>It is harmless until it has landed.</summary>
    private void ThrowMine(Vector3 end)
    {
        if (minePrefab is null)
            return;
        var start = minesSpawnPlace.Position;
        var mine = Pool.Take(minePrefab, start);
        mine.CanExplode = false;
        mine.Node.Throw(end, yControlPointOffset, Vector3.Distance(start, end) / mineSpeed)
            .LinkTo(mine.Node).OnDone(mine, static mine => mine.CanExplode = true);
    }
}
