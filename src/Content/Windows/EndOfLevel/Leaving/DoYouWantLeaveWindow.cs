namespace Content;

/// <summary>Asks whether the player wants to give his battle up. Whoever opens it decides what follows, and closes it.</summary>
public sealed class DoYouWantLeaveWindow : BaseWindow
{
    public required Label moneyText, goldText;

    /// <summary>Tells what the running wave brought, where that is lost, too.</summary>
    public required Node loss;
    public required CustomButton leaveButton, stayButton;
    public List<CustomButton> closeButtons = [];

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        var before = SaveManager.LastWaveSavedInfo;
        moneyText.Text = Amount.Text(before.EarnedMoney);
        goldText.Text = Amount.Text(before.EarnedGold);
        loss.IsOn = before.IsLeavingCostly();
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
}
