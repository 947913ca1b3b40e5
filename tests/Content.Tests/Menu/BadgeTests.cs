namespace Content.Tests;

/// <summary>A badge is where something can be done, and nowhere else.</summary>
public class BadgeTests : FlowTest
{
    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(0, 1, false)]
    [InlineData(0, 0, true)]
    public void ASoldierWhoCanBecomeBetterIsMarked(int missingMoney, int missingCards, bool isMarked)
    {
        Open(1, () =>
        {
            var next = UnitCardsInfoManager.GetNextLevel(PlayerUnitType.Soldier, 1)!;
            SaveManager.SetCurrency(CurrencyType.Money, next.moneyCount - missingMoney);
            UnitCardsStorage.AddUpgradeCards(PlayerUnitType.Soldier, next.cardsCount - missingCards, null, true);
        });
        Assert.Equal(isMarked, IsSeen(MenuPartType.Squad, Icons.ArrowUp));
        Assert.True(Press("Squad"));
        Frames(60);
        Assert.Equal(isMarked, Scenes.FindAll<UnitCard>().Exists(static card => card.Node.GetBelow<AlertElement>() is not null));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void ThreeOfAKindLeadToTheMerge(int more, bool isMarked)
    {
        Open(1, () =>
        {
            for (var i = 0; i < more; i++)
                UnitCardsStorage.AddUnitCard(PlayerUnitType.Soldier, 1, null, true, null, false, UsualSourceType.Free);
        });
        Assert.True(Press("Squad"));
        Frames(60);
        var window = Scenes.Find<SquadMenuWindow>()!;
        Assert.Equal(isMarked, window.MergeButton.Node.GetBelow<AlertElement>() is not null);
        Assert.True(Press("Merge"));
        Frames(60);
        Assert.Equal(isMarked ? 3 : 0, Scenes.FindAll<MergeUnitCard>().Count(static card => card.Node.GetBelow<AlertElement>() is not null));
    }

    [Fact]
    public void ATowerIsNewUntilThePlayerHasLookedAtIt()
    {
        Open(4, static () => { });
        Assert.True(IsNew(MenuPartType.Towers));
        Assert.True(Press("Towers"));
        Frames(60);
        while (Scenes.FindAll<TowerUiCard>().Find(static card => card.Node.GetBelow<AlertElement>() is not null) is { } card)
        {
            card.MainButton.Click();
            Frames(5);
        }
        Assert.False(IsNew(MenuPartType.Towers));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(0, true)]
    public void NoTowerIsMarkedBeforeTowersCanBecomeBetter(int missingLevels, bool isMarked)
    {
        Open(AbTestController.TowerUpgradeAvailableLevel - missingLevels - 1, static () =>
        {
            SaveManager.WatchedTowers = TowersInfoManager.AllAvailableTowersNonCached;
            SaveManager.SetCurrency(CurrencyType.Money, 100_000);
            TowerCardsStorage.AddCardsCount(TowerUnitType.MachineGun, 100, null);
        });
        Assert.Equal(isMarked, IsSeen(MenuPartType.Towers, Icons.ArrowUp));
    }

    /// <summary>In the bar.</summary>
    private static bool IsSeen(MenuPartType part, IPicture icon) => Marks(part).Any(badge => badge.Icon == icon);

    private static bool IsNew(MenuPartType part) => Marks(part).Any(static badge => badge.Node.GetBelow<Label>()?.Text == "New");

    private static IEnumerable<AlertElement> Marks(MenuPartType part) => Scenes.FindAll<AlertElement>()
        .Where(badge => badge.IsEnabled && badge.Node.GetAbove<MainMenuButton>()?.MenuPartType == part);

    private static void Open(int wonLevels, Action prepare)
    {
        var store = new Store();
        Start(MenuScene.Scene, store);
        ProgressManager.LastCompletedLevel = SaveManager.SavedLevelIndex = wonLevels;
        SaveManager.SetCurrency(CurrencyType.Money, 0);
        SaveManager.ModeSavedInfos = new ModeSavedInfos { isModesOpened = true };
        prepare();
        Start(MenuScene.Scene, store);
        Frames(60);
    }
}
