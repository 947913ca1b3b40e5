namespace Content.Tests;

/// <summary>Most clocks of the menu are written once a second. Whoever was away for weeks may press sooner.</summary>
public class MenuClockTests : FlowTest
{
    [Fact]
    public void NoClockShowsLessThanNothing()
    {
        Start(MenuScene.Scene, AfterLevel(5));
        SaveManager.ModeSavedInfos = new ModeSavedInfos { isModesOpened = true };
        Until(static () => Pointers.Work, 5);
        Frames(60);
        BeAway();
        Assert.True(Press("Tasks"));
        LookAtClocks();
        WindowManager.Instance.Hide(WindowType.TasksWindow);
        Until(static () => Press("Shop"), 2);
        BeAway();
        Frames(70); // the pack is free again
        Scenes.Find<ShopMenuController>()!.GetPackageBuyButtonTransform(PackageType.Squad)!.Button.Click();
        LookAtClocks();
        WindowManager.Instance.Hide(WindowType.OpenPackage);
        Until(static () => Press("Squad"), 2);
        Scenes.Find<SquadMenuWindow>()!.CardsPanel.AllCards[0].UpgradeButton.Click();
        Frames(30);
        var gift = Scenes.Find<UpgradePopUpCurrencyButton>()!;
        while (!gift.IsLocked)
        {
            gift.Click();
            Frames(10);
        }
        BeAway();
        LookAtClocks();
    }

    private static void BeAway() => QanDateTime.AddTime(new TimeSpan(15, 3, 20, 40));

    private static void LookAtClocks()
    {
        Frames(1);
        var clocks = Scenes.FindAll<Label>().FindAll(static label => label.Node.IsActive && label.Text.Contains(':'));
        Assert.NotEmpty(clocks);
        Assert.All(clocks, static clock => Assert.DoesNotContain(":-", clock.Text));
    }
}
