namespace Game;

/// <summary>
/// Enemies whom no wave brings. They come once: whoever has fallen stays away when the level goes on, and their base stays as damaged as it was.
/// </summary>
public partial class SaveBaseLevel
{
    /// <summary>Saves know them by their places in this list: append, never insert.</summary>
    public List<IStaysFallen> guards = [];

    private static void Enemy_OnFell(Enemy enemy, BaseUnit? killer)
    {
        if (enemy.comesOnce)
            LevelManager.SaveCurrentLevelInfo();
    }

    private void RestoreEnemyBase()
    {
        if (enemyBase is null)
            return;
        enemyBase.Initialize(); // it would do so itself later, and be whole again
        enemyBase.SetCurrentHealth(enemyBase.MaxHealthPoints * (Saved.enemyBaseHealth ?? 1));
    }

    private void DismissFallenGuards()
    {
        foreach (var guard in Find(Saved.fallenGuards, guards))
            guard.StayAway();
    }
}
