namespace Game;

/// <summary>Asks whether the player wants to lose what the running wave brought. Whoever opens it decides what follows, and closes it.</summary>
public sealed class DoYouWantLeaveWindow : BaseWindow
{
    public required Label moneyText, goldText;
    public required CustomButton leaveButton, stayButton;
    public List<CustomButton> closeButtons = [];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        var before = SaveManager.LastWaveSavedInfo;
        moneyText.Text = Gain(CurrencyType.Money, before.lastWaveStartMoney);
        goldText.Text = Gain(CurrencyType.Gold, before.lastWaveStartGold);
        if (screenInfo is not DoYouWantLeaveWindowInfo info)
            return;
        leaveButton.OnClick += _ => info.onLeavePress?.Invoke();
        stayButton.OnClick += _ => info.onStayPress?.Invoke();
        foreach (var button in closeButtons)
            button.OnClick += _ => info.onClosePress?.Invoke();
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        leaveButton.Lock();
        foreach (var button in closeButtons)
            button.Lock();
    }

    private static string Gain(CurrencyType type, int before) =>
        Amount.Text(CurrencyManager.GetCurrency(type, AddingType.Prefs) - before);
}
