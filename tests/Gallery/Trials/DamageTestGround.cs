namespace Gallery;

/// <summary>The developers' field of targets, in a battle of its own.</summary>
internal static class DamageTestGround
{
    public static readonly Exhibit Exhibit = new("trial", "Damage test", static () => [new Node("Door") { Components = { new Door() } }]) { BestMoment = 66 };

    private sealed class Door : Component
    {
        protected override void Start()
        {
            LevelManager.TestLevelPath = DamageTest.Path;
            SaveManager.IsGameTutorialCompleted = true;
            PlayerController.OnCharactersLanded += static () =>
            {
                if (Scenes.Find<DamageTestUIController>() is not { } screen)
                    return;
                screen.iterationsInput.Text = "3";
                screen.autoTestButton.Click();
                screen.resultButton.Click();
            };
            Scenes.Load(ScenesNames.MAIN_SCENE_NAME);
        }
    }
}
