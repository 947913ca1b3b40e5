namespace Game;

/// <summary>Enemies whom no wave brings. They come once, and whoever has fallen stays away when the level goes on.</summary>
public partial class SaveBaseLevel
{
    /// <summary>Saves know them by their places in this list: append, never insert.</summary>
    public List<IStaysFallen> guards = [];

    private static void Enemy_OnFell(Enemy enemy, BaseUnit? killer)
    {
        if (enemy.comesOnce)
            LevelManager.SaveCurrentLevelInfo();
    }

    private void DismissFallenGuards()
    {
        foreach (var guard in Find(Saved.fallenGuards, guards))
            guard.StayAway();
    }
}
