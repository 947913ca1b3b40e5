namespace Game;

/// <summary>Also knows all whom its owner can see, for weapons that strike several.</summary>
public sealed class TowerActivator : PlayerActivator
{
    private readonly List<BaseUnit> visibleEnemies = [];
    private long lookedAt;

    /// <summary>In the order in which they came into sight. Worked out once a frame, and only if somebody asks.</summary>
    public override List<BaseUnit> VisibleEnemies
    {
        get
        {
            if (lookedAt != Clock.FrameNumber)
                Look();
            return visibleEnemies;
        }
    }

    public override bool RemoveEnemy(BaseUnit enemy)
    {
        visibleEnemies.Remove(enemy);
        return base.RemoveEnemy(enemy);
    }

    public override void KillPlayer()
    {
        visibleEnemies.Clear();
        base.KillPlayer();
    }

    public override void RespawnPlayer()
    {
        visibleEnemies.Clear();
        base.RespawnPlayer();
    }

    public override void Deactivate()
    {
        visibleEnemies.Clear();
        base.Deactivate();
    }

    private void Look()
    {
        lookedAt = Clock.FrameNumber;
        for (var i = visibleEnemies.Count - 1; i >= 0; i--)
        {
            if (!visibleEnemies[i].Exists() || !visibleEnemies[i].IsAlive)
                visibleEnemies.RemoveAt(i);
        }
        foreach (var unit in activeEnemies)
        {
            var isListed = visibleEnemies.Holds(unit);
            if ((IsThere(unit) && unit.IsAlive && CanSee(unit)) == isListed)
                continue;
            if (isListed)
                visibleEnemies.Remove(unit);
            else
                visibleEnemies.Add(unit);
        }
    }
}
