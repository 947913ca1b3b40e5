namespace Content;

/// <summary>A level was left in its midst: go on with it, or give it up, and with it what an early wave brought? Whoever asks closes it.</summary>
public sealed class DoUWantContinueWindow : BaseWindow
{
    /// <summary>True to go on.</summary>
    public event Action<bool>? OnClosed;

    public required CustomButton okButton, declineButton;

    /// <summary>Seen only if something would be lost.</summary>
    public required Node loss;
    public required Label lostMoney, lostGold;

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        var wave = SaveManager.LastWaveSavedInfo;
        loss.IsOn = wave.IsLeavingCostly();
        lostMoney.Text = Amount.Text(wave.EarnedMoney);
        lostGold.Text = Amount.Text(wave.EarnedGold);
    }

    protected override void Wake()
    {
        okButton.Button.Clicked += _ => OnClosed?.Invoke(true);
        declineButton.Button.Clicked += _ => OnClosed?.Invoke(false);
    }
}
