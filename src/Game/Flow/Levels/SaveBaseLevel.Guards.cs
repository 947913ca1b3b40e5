namespace Game;

/// <summary>Enemies whom no wave brings. They come once, and whoever has fallen stays away when the level goes on.</summary>
public partial class SaveBaseLevel
{
    /// <summary>Saves know them by their places in this list: append, never insert.</summary>
    public List<IStaysFallen> guards = [];

    private void RememberGuards(LevelSavedInfo saved) =>
        saved.fallenGuards = [.. guards.Index().Where(static entry => entry.Item.HasFallen).Select(static entry => entry.Index)];

    private static void Enemy_OnFell(Enemy enemy, BaseUnit? killer)
    {
        if (enemy.comesOnce)
            LevelManager.SaveCurrentLevelInfo();
    }

    private void DismissFallenGuards()
    {
        foreach (var number in Saved.fallenGuards ?? [])
        {
            if (number < guards.Count)
                guards[number].StayAway();
        }
    }
}
