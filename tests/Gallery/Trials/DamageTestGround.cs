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
                screen.Node.GetBelow<TextField>()!.Text = "3";
                foreach (var key in screen.Node.GetAllBelow<Button>().Where(static key => key.Name is "Auto test" or "Results"))
                    key.Click();
            };
            Scenes.Load(ScenesNames.MAIN_SCENE_NAME);
        }
    }
}
