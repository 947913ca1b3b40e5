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
    [InlineData(100, 5, 160, 9, 100, 5)]
    [InlineData(100, 5, 160, 2, 100, 2)] // gold was spent: it is not given back
    [InlineData(100, 5, 30, 2, 30, 2)]
    public void LeavingAWaveTakesBackWhatItBroughtAndNothingElse(int money, int gold, int moneyNow, int goldNow, int moneyLeft, int goldLeft)
    {
        var wave = SaveManager.LastWaveSavedInfo;
        wave.SetInfo(3, money, gold);
        SaveManager.LastWaveSavedInfo = wave;
        SaveManager.SetCurrency(CurrencyType.Money, moneyNow);
        SaveManager.SetCurrency(CurrencyType.Gold, goldNow);
        Assert.Equal(moneyNow > money || goldNow > gold, wave.IsCanBeUsed());
        CurrencyManager.RemoveLastWaveCurrency();
        Assert.Equal((moneyLeft, goldLeft), (SaveManager.GetCurrency(CurrencyType.Money), SaveManager.GetCurrency(CurrencyType.Gold)));
    }

    private void Note(CurrencyType type, int amount) => changes.Add((type, amount));
}
