using System.Globalization;

namespace Content;

/// <summary>The squad's cards, what they are worth together, and the ways to more: merging, and money for an advertisement.</summary>
public sealed class SquadMenuWindow : BaseWindow, IRewardOfferSender, ITranslated
{
    private const string CP_COLOR_YELLOW = "#FFC200";

    public required CardsPanel cardsPanel;
    public required AdsButton adButton;
    public required Label adButtonText, combatPowerText;
    public required CustomButton mergeButton;

    /// <summary>How many coins fly.</summary>
    public int moneysCount = 10;
    public required FlyControlPoints moneyFlyControlPoints;
    public required FlyValueInUiController moneyByAdsFlyController;

    private TimeSpan adsButtonTimeToUnlockLeft;
    private Routine? countdown;

    public event Action? AdButtonOnClicked;
    public event Action? MergeButtonOnClicked;

    public CardsPanel CardsPanel => cardsPanel;
    public AdsButton AdButton => adButton;
    public CustomButton MergeButton => mergeButton;
    public bool IsNeedSendRewardOffer => !IsHidden;
    public bool IsNeedShowTicketsValueBar => !IsHidden;
    public string RewardOfferName => PlexaApp.RewardedSquadScreenMoney;

    public void FailToSendRewardOffer() { }

    public void Initialize(int adMoneyReward)
    {
        cardsPanel.Initialize();
        adButtonText.Text = string.Create(CultureInfo.InvariantCulture, $"+{adMoneyReward}");
        UpdateCombatPowerInfo();
    }

    public override void Show(BaseWindowInfo screenInfo)
    {
        base.Show(screenInfo);
        if (adButton.Node.IsActive)
            RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    public void UpdateCombatPowerInfo() => combatPowerText.Text = LocalizedTexts.GetTotalCombatPowerText(CP_COLOR_YELLOW, UnitCardsStorage.UnitsCards
        .Where(static card => card.isEquipped).Sum(static card => UnitCardsInfoManager.GetCombatPower(card.characterType, card.cardLevel, card.cardRarity)));

    public void Translate() => UpdateCombatPowerInfo();

    public void SortCardsByLevelDescending() => cardsPanel.SortCardsByDescending();

    public void LaunchFlyingCurrency(CurrencyType currencyType, int addedMoneyCountByReward) => moneyByAdsFlyController.AddCurrencyByFlight(
        currencyType, addedMoneyCountByReward, moneysCount, newFlyControlPoints: moneyFlyControlPoints, placeForAnalytic: "squad_window");

    /// <summary>After a reward: the next one takes its time.</summary>
    public void ResetAdsButtonTimer()
    {
        if (!AbTestController.IsShowRewardButtonWithDelay)
            return;
        adsButtonTimeToUnlockLeft = TimeSpan.FromSeconds(AbTestController.AdsButtonDelay);
        LockAdsButton();
    }

    public void LockAdsButton()
    {
        adButton.IsFree = false;
        adButton.Lock();
        adButton.EnableLockedText(true);
        adButton.SetSecondTimerText(adsButtonTimeToUnlockLeft);
        countdown?.Stop();
        countdown = Run(CountDown());
    }

    public void UnlockAdsButton()
    {
        adButton.IsFree = true;
        adButton.Unlock();
        adButton.EnableLockedText(false);
    }

    protected override void Wake()
    {
        mergeButton.OnClick += _ => MergeButtonOnClicked?.Invoke();
        adButton.Node.IsOn = AbTestController.MoneyBySquadScreenAds >= 0;
        adButton.OnClick += _ => AdButtonOnClicked?.Invoke();
        adsButtonTimeToUnlockLeft = TimeSpan.FromSeconds(AbTestController.AdsButtonDelay) - (QanDateTime.Now - SaveManager.SquadWindowMoneyButtonTimerStart);
        if (AbTestController.IsShowRewardButtonWithDelay && adsButtonTimeToUnlockLeft > TimeSpan.Zero)
            LockAdsButton();
        else
            UnlockAdsButton();
    }

    private IEnumerator<Wait> CountDown()
    {
        while (adsButtonTimeToUnlockLeft > TimeSpan.Zero)
        {
            yield return Wait.RealSeconds(1);
            adsButtonTimeToUnlockLeft -= TimeSpan.FromSeconds(1);
            adButton.SetSecondTimerText(adsButtonTimeToUnlockLeft);
        }
        UnlockAdsButton();
    }
}
