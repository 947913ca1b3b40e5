namespace Content;

/// <summary>Has the next level's land made, small and large, in the background while the player looks at the title or the menu.</summary>
internal sealed class LevelAhead : Component
{
    protected override void Start()
    {
        if (App.IsDrawn)
            Run(Prepare());
    }

    private static IEnumerator<Wait> Prepare()
    {
        yield return Wait.Frame; // the first picture comes first
        if (Campaign.Find(LevelsSequence.GetCurrentLevelPath()) is not { } level)
            yield break;
        var comesMenuFirst = ProgressManager.LastCompletedLevel > 0;
        if (comesMenuFirst)
            yield return Wait.Until(() => Diorama.Prepare(level.Name).IsCompleted);
        var land = Country.Prepare(level.Ground);
        if (!comesMenuFirst)
            yield break;
        yield return Wait.Until(() => land.IsCompleted);
        _ = land.Result.Outskirts; // there is time for them, too: asked for, they begin
    }
}
