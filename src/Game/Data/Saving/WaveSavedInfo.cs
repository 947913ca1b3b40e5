namespace Game;

/// <summary>The balances at the start of the last wave. A new record holds those of the moment.</summary>
public sealed class WaveSavedInfo
{
    public int wave = -1;
    public int lastWaveStartMoney = CurrencyManager.GetCurrency(CurrencyType.Money, AddingType.Prefs);
    public int lastWaveStartGold = CurrencyManager.GetCurrency(CurrencyType.Gold, AddingType.Prefs);

    public void SetInfo(int wave, int lastWaveStartMoney, int lastWaveStartGold)
    {
        this.wave = wave;
        this.lastWaveStartMoney = lastWaveStartMoney;
        this.lastWaveStartGold = lastWaveStartGold;
    }

    /// <summary>Since then; none if more was spent.</summary>
    public int EarnedMoney => Math.Max(0, CurrencyManager.GetCurrency(CurrencyType.Money, AddingType.Prefs) - lastWaveStartMoney);
    public int EarnedGold => Math.Max(0, CurrencyManager.GetCurrency(CurrencyType.Gold, AddingType.Prefs) - lastWaveStartGold);

    /// <summary>Something was earned since, and can be taken back.</summary>
    public bool IsCanBeUsed() => EarnedMoney > 0 || EarnedGold > 0;

    /// <summary>Whoever leaves the level now loses what an early wave earned, and is told so first.</summary>
    public bool IsLeavingCostly() => IsCanBeUsed() && wave < AbTestController.ShowLeaveLevelWarningUntilWave;
}
