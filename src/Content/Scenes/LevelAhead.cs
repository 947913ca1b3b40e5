namespace Content;

/// <summary>Has the next level's land made in the background while the player looks at the title or the menu.</summary>
internal sealed class LevelAhead : Component
{
    protected override void Start()
    {
        if (App.IsDrawn && Campaign.Find(LevelsSequence.GetCurrentLevelPath()) is { } level)
            Country.Prepare(level.Land);
    }
}
