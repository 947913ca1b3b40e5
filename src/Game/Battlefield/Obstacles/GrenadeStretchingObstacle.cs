namespace Game;

/// <summary>A wire across the road that sets off grenades. Whoever runs ahead alone gets over it: it is meant for a group.</summary>
public sealed class GrenadeStretchingObstacle : BaseObstacle
{
    public required TriggerCollisionChecker triggerCollisionChecker;

    /// <summary>They stay here, and wait to be armed again.</summary>
    public List<Mine> explodedMines = [];

    /// <summary>Seen until somebody touches the wire.</summary>
    public List<Node> disabledObjectsAfterExplode = [];

    /// <summary>So many get over it, unless so many seconds pass between two of them.</summary>
    public int letsPass;
    public float forgetsAfter = 2;

    private int neededExplodeMinesCount, passed;
    private double lastPassed;

    public override void StartWork()
    {
        Node.IsOn = true;
        Arm(true);
    }

    public override void StopWork() => triggerCollisionChecker.Node.IsOn = false;

    protected override void Wake() => triggerCollisionChecker.OnEnter += TriggerCollisionChecker_OnEnter;

    private void Arm(bool isArmed)
    {
        triggerCollisionChecker.Node.IsOn = isArmed;
        passed = 0;
        foreach (var part in disabledObjectsAfterExplode)
            part.IsOn = isArmed;
    }

    private void TriggerCollisionChecker_OnEnter(Collider other)
    {
        if (!triggerCollisionChecker.Node.IsOn || other.Get<BaseUnit>() is not { IsAlive: true })
            return;
        if (Clock.Seconds - lastPassed > forgetsAfter)
            passed = 0;
        lastPassed = Clock.Seconds;
        if (passed++ < letsPass)
            return;
        Arm(false);
        neededExplodeMinesCount = explodedMines.Count;
        foreach (var mine in explodedMines)
        {
            mine.OnExploded += Mine_OnExploded;
            mine.Explode();
        }
    }

    private void Mine_OnExploded(Mine mine)
    {
        mine.OnExploded -= Mine_OnExploded;
        if (--neededExplodeMinesCount == 0)
            UseUp();
    }
}
