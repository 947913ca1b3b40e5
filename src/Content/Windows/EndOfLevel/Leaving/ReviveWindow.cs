using System.Globalization;

namespace Content;

/// <summary>The base has fallen: go on for an advertisement, a ticket or gold, or give up.</summary>
public sealed class ReviveWindow : BaseWindow, IRewardOfferSender
{
    private const string WAVES_COMPLETED_KEY = "cardsrevivewindow_waves", FIRST_WAVE_KEY = "cardsrevivewindow_firstwave", REVIVE_FOR_KEY = "REVIVE FOR {0}";

    public required CustomButton reviveAdButton, reviveForGoldButton;
    public required Label reviveForGoldText;

    /// <summary>Gives up.</summary>
    public required CustomButton closeButton;
    public required Label wavesCompletedText;

    /// <summary>Fills as far as the level was won.</summary>
    public required Image progressImage;

    /// <summary>Real seconds.</summary>
    public float delayToShowNoThanks = -1;

    /// <summary>Lies over all once the player has chosen.</summary>
    public required Node touchBlocker;

    public bool IsNeedSendRewardOffer => !IsHidden;
    public bool IsNeedShowTicketsValueBar => !IsHidden;
    public string RewardOfferName => PlexaApp.RewardedRevive;

    public void FailToSendRewardOffer() { }

    protected override void Start()
    {
        var settings = AbTestController.ReviveForGoldSettings;
        reviveAdButton.Node.IsOn = !settings.isReviveForGold;
        reviveForGoldButton.Node.IsOn = settings.isReviveForGold;
        if (settings.isReviveForGold)
            OfferForGold(settings.revivePrice);
        else
            reviveAdButton.OnClick += ReviveAdButton_OnClick;
        closeButton.OnClick += CloseButton_OnClick;
        touchBlocker.IsOn = false;
        progressImage.Fill = (currentWindowInfo as ReviveWindowInfo)?.percent ?? 0;
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
        Tweens.Delay(delayToShowNoThanks, closeButton, static button => button.Show()).SetClock(TweenClock.Real).LinkTo(Node);
        if (LevelManager.IsInstanceExist && LevelManager.Instance.CurrentLevel is { } level)
            ShowWaves(level.WaveController);
    }

    private void OfferForGold(int price)
    {
        reviveForGoldText.Text = string.Format(CultureInfo.InvariantCulture, REVIVE_FOR_KEY, price);
        if (CurrencyManager.HasCurrencyValue(CurrencyType.Gold, price))
            reviveForGoldButton.OnClick += _ => ReviveForGold(price);
        else
            reviveForGoldButton.Lock();
    }

    /// <summary>Whoever fell in the first wave survived none: he reads only where it was.</summary>
    private void ShowWaves(WaveController waves)
    {
        var survived = waves.NextWaveIndex - 1;
        wavesCompletedText.Text = PlexaController.GetLocalizedString(
            survived > 0 ? WAVES_COMPLETED_KEY : FIRST_WAVE_KEY, Math.Max(survived, 1), waves.WavesCount);
    }

    private void ReviveAdButton_OnClick(CustomButton button) => RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedRevive, isEarned =>
    {
        if (isEarned)
            Choose(LevelManager.Revive);
    });

    private void ReviveForGold(int price)
    {
        CurrencyManager.RemoveCurrency(CurrencyType.Gold, price, AddingType.PrefsAndUi, "");
        Choose(LevelManager.Revive);
    }

    private void CloseButton_OnClick(CustomButton button) => Choose(LevelManager.RejectRevive);

    private void Choose(Action choice)
    {
        touchBlocker.IsOn = true;
        choice();
        Hide();
    }
}
