using Game.MetaTutorial;

namespace Content.Tests;

/// <summary>The way through the menu, from every step at which the game may have been left.</summary>
public class MenuLessonTests : FlowTest
{
    /// <summary>Towers are closed still.</summary>
    [Theory]
    [InlineData(11)]
    [InlineData(14)]
    [InlineData(99)]
    public void WhereThereIsNothingToPressTheMenuIsGivenFree(int step)
    {
        var store = SecondLevel();
        store.Set("MetaTutorialStateIndex", step);
        Start(MenuScene.Scene, store, isNewPlayer: true);
        Until(static () => Pointers.Work && Scenes.Find<MetaTutorialUiController>() is { IsShown: false } && SaveManager.MetaTutorialStateIndex is not (11 or 14), 40);
    }
}
