namespace Game.Tests;

public class CurrencyManagerTests : DataTest, IDisposable
{
    private readonly List<(CurrencyType, int)> changes = [];

    public CurrencyManagerTests() => CurrencyManager.OnCurrencyPrefsValueChanged += Note;

    public void Dispose() => CurrencyManager.OnCurrencyPrefsValueChanged -= Note;

    [Fact]
    public void ShownAndStoredAmountsGoTheirOwnWays()
    {
        SaveManager.SetCurrency(CurrencyType.Money, 100);
        Assert.Equal(100, CurrencyManager.GetCurrency(CurrencyType.Money, AddingType.Ui));
        var bar = Balances.Open();
        bar.SetValue(CurrencyType.Money, 80, isInstant: true);

        CurrencyManager.AddCurrency(CurrencyType.Money, 50, AddingType.PrefsAndUi, "chest");
        Assert.Equal((130, 150), (bar.GetCurrencyUiValue(CurrencyType.Money), SaveManager.GetCurrency(CurrencyType.Money)));
        Assert.Equal([(CurrencyType.Money, 150)], changes);
        Assert.Equal("50 100 chest", Reports("soft_income"));

        CurrencyManager.AddCurrency(CurrencyType.Money, 5, AddingType.Ui, "chest");
        CurrencyManager.AddCurrency(CurrencyType.Steel, 5, AddingType.Prefs, "chest");
        CurrencyManager.AddCurrency(CurrencyType.Money, 5, AddingType.Prefs, "");
        CurrencyManager.RemoveCurrency(CurrencyType.Money, 500, AddingType.Prefs, "shop");
        Assert.Equal([(CurrencyType.Money, 150), (CurrencyType.Steel, 5), (CurrencyType.Money, 155), (CurrencyType.Money, -345)], changes);
        Assert.Equal("500 155 shop", Reports("soft_outcome"));
        Assert.Equal(2, Sdk.Reports.Count(report => report.Name == "resource_movement"));
    }

    [Theory]
    [InlineData(60, 160, 100)]
    [InlineData(60, 30, 0)] // some of it was spent
    [InlineData(0, 160, 160)]
    [InlineData(-5, 160, 160)] // by a forged save
    public void LeavingAWaveTakesBackWhatItBroughtAndNothingElse(int earned, int money, int left)
    {
        foreach (var type in new[] { CurrencyType.Money, CurrencyType.Steel })
            CommonObjectsData.Instance.collectableResourcesData[type] = new() { isLostWithWave = type == CurrencyType.Money };
        var level = new LevelSavedInfo("meadow_01");
        level.Earnings.Add(CurrencyType.Money, 10, isFromAds: false);
        level.Earnings.lastWave = new WaveSavedInfo { wave = 1 };
        level.Earnings.Add(CurrencyType.Money, earned, isFromAds: false);
        level.Earnings.Add(CurrencyType.Steel, 7, isFromAds: false);
        SaveManager.LevelSavedInfo = level;
        SaveManager.SetCurrency(CurrencyType.Money, money);
        SaveManager.SetCurrency(CurrencyType.Steel, 7);
        Assert.Equal(earned > 0, SaveManager.LastWaveSavedInfo.IsCanBeUsed());
        CurrencyManager.RemoveLastWaveCurrency();
        Assert.Equal((left, 7), (SaveManager.GetCurrency(CurrencyType.Money), SaveManager.GetCurrency(CurrencyType.Steel)));
        Assert.False(SaveManager.LastWaveSavedInfo.IsCanBeUsed());
    }

    private void Note(CurrencyType type, int amount) => changes.Add((type, amount));
}
