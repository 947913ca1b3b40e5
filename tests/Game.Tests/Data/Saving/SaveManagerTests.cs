namespace Game.Tests;

public class SaveManagerTests : DataTest
{
    [Fact]
    public void ANewPlayerBeginsWithOneRifleman()
    {
        Assert.Equal((1, 1, 60), (SaveManager.RankLevel, SaveManager.LastOpeningPlaceRank, SaveManager.FrameRate));
        Assert.Equal((QualityLevelType.High, true), (SaveManager.QualitySettingLevelType, SaveManager.IsLandFromHelicopter));
        Canvases.PaintsInMemory = true;
        Assert.Equal(QualityLevelType.Low, SaveManager.QualitySettingLevelType);
        Canvases.PaintsInMemory = false;
        Assert.Equal(ModeType.TowerDefenceMode, SaveManager.ModeSavedInfos.modeType);
        Assert.All(Enum.GetValues<CurrencyType>(), type => Assert.Equal(0, SaveManager.GetCurrency(type)));
        var card = Assert.Single(SaveManager.CardsSavedInfos);
        Assert.Equal((PlayerUnitType.Soldier, 1, true, 0), (card.characterType, card.cardLevel, card.isEquipped, card.fieldPlaceIndex));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void BalancesOfOldVersionsAreNeverLost(bool isSavingEnabled)
    {
        App.Store.Set("Money", 250);
        App.Store.Set("PlayModeFarmModeSavedInfo", """{"currentSceneIndex":4}""");
        App.Store.Set("1ModeSavedInfo", """{"currentSceneIndex":1}""");
        CustomPrefs.IsSavingEnabled = isSavingEnabled;
        for (var read = 0; read < 2; read++)
        {
            Assert.Equal(250, SaveManager.GetCurrency(CurrencyType.Money));
            Assert.Equal(4, SaveManager.GetModeSavedInfo(ModeType.TowerDefenceMode).currentSceneIndex);
        }
        Assert.Equal(isSavingEnabled, !App.Store.Has("Money") && !App.Store.Has("PlayModeFarmModeSavedInfo"));
        Assert.Equal(isSavingEnabled ? 250 : 0, App.Store.GetInt("MoneyCurrencyCount"));
    }

    [Fact]
    public void TheFirstQuestionForAFreePackageStartsItsWait()
    {
        Assert.Equal(Start, SaveManager.GetFreePackageLastOpenTime(PackageType.Regular));
        Frame(100);
        Assert.Equal(Start, SaveManager.GetFreePackageLastOpenTime(PackageType.Regular));
    }

    [Fact]
    public void ADamagedRecordGivesItsDefaultAndIsKeptAside()
    {
        App.Store.Set("CardsSavedInfos", """[{"characterType":2,"cardLev""");
        UnitCardsStorage.AddUnitCard(PlayerUnitType.Sniper, 1, "", true, "", false, UsualSourceType.Free);
        Assert.Equal(2, SaveManager.CardsSavedInfos.Count);
        Assert.StartsWith("""[{"characterType":2""", App.Store.GetText("CardsSavedInfos.bad"));
    }

    [Fact]
    public void OlderLevelSavesSayOnlyHowManyTowersStand()
    {
        Assert.Equal([true, true, true], new LevelSavedInfo { spawnedUpgradedUnitsCount = 3 }.SpawnedUpgradedUnitsLevels!);
        Assert.Equal([false], new LevelSavedInfo { spawnedUpgradedUnitsCount = 3, spawnedUpgradedUnitsIndexes = [false] }.SpawnedUpgradedUnitsLevels!);
    }
}
