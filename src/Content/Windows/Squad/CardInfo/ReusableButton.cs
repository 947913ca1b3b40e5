using System.Globalization;

namespace Content;

/// <summary>An offer that an advertisement pays for, a few times in a row. Then it rests, also while the game is closed.</summary>
public abstract class ReusableButton : CustomButton, IRewardOfferSender
{
    /// <summary>Seconds until it is reported as a new offer.</summary>
    private const float TRACK_REWARD_OFFER_DELAY = 0.01f;
    private const TimeConvert Units = TimeConvert.Hours | TimeConvert.Minutes | TimeConvert.Seconds;

    /// <summary>What was granted has arrived.</summary>
    public event Action? OnFlyEnd;

    public required Image currencyImage;

    /// <summary>The badge that says how often it can still be pressed.</summary>
    public required BaseAnimation reuseAmountImageAnimation;
    public required Label reuseAmountText, currencyAmountText, timeText;

    /// <summary>Shown while it rests.</summary>
    public List<BaseAnimation> timerAnimations = [];

    /// <summary>How many icons fly.</summary>
    public int moneysCount = 10;
    public required FlyControlPoints moneyFlyControlPoints;
    public required FlyValueInUiController moneyByAdsFlyController;

    protected UpgradePopUpCurrencyButtonInfo info = null!;

    private readonly BackwardTimer backwardTimer = new();
    private UpgradePopUpCurrencyButtonData upgradePopUpButtonData = null!;
    private int previousSeconds = -1;
    private bool isAsking;

    public bool IsNeedSendRewardOffer => !IsLocked && IsShow;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public abstract string RewardOfferName { get; }

    /// <summary>Presses left to all buttons of this kind until the program ends; below 0 before the first one.</summary>
    protected abstract int ReuseAmount { get; set; }
    protected abstract UpgradePopUpCurrencyButtonInfo Info { get; }

    /// <summary>As it was when the last button of this kind went.</summary>
    protected abstract UpgradePopUpCurrencyButtonData Saved { get; set; }

    public void FailToSendRewardOffer() { }

    /// <summary>Unless it rests.</summary>
    public void TryUnlock()
    {
        if (!upgradePopUpButtonData.isCountdown)
            Unlock();
    }

    public override void Unlock()
    {
        base.Unlock();
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
    }

    public void Press()
    {
        if (isAsking || upgradePopUpButtonData.isCountdown)
            return;
        isAsking = true;
        RewardTicketUser.Instance.TryShowRewardForTicket(RewardOfferName, Answer);
    }

    /// <summary>Gives the player what he watched for: at once, though it still has to fly.</summary>
    /// <param name="flyEnd">Null when the button has gone meanwhile: then nothing flies.</param>
    protected abstract void Grant(Action? flyEnd);

    protected override void Wake()
    {
        base.Wake();
        info = Info;
        upgradePopUpButtonData = Saved;
        currencyAmountText.Text = string.Create(CultureInfo.InvariantCulture, $"+{info.currencyAddAmount}");
        if (ReuseAmount < 0)
            ReuseAmount = info.reuseAmount;
        ShowReuseAmount();
        OnClick += _ => Press();
        if (upgradePopUpButtonData.isCountdown)
            TryContinueCountdown(upgradePopUpButtonData.lastSeconds, upgradePopUpButtonData.dateTime);
    }

    protected override void Destroyed()
    {
        backwardTimer.Stop();
        Save();
    }

    private void TryContinueCountdown(float lastSeconds, DateTime lastDateTime)
    {
        var passed = (float)(QanDateTime.Now - lastDateTime).TotalSeconds;
        var left = lastSeconds - MathF.Max(0, passed); // below 0 the clock was ahead
        if (left < 0)
        {
            UpdateReuseButton();
            return;
        }
        ReuseAmount = 0;
        ShowReuseAmount();
        StartCountDown(left);
    }

    private void StartCountDown(float seconds)
    {
        Lock();
        timerAnimations.Show();
        UpdateTimeText(seconds);
        backwardTimer.Start(seconds, UpdateReuseButton, UpdateTimeText);
        upgradePopUpButtonData.isCountdown = true;
    }

    /// <summary>It has rested.</summary>
    private void UpdateReuseButton()
    {
        upgradePopUpButtonData.isCountdown = false;
        ReuseAmount = info.reuseAmount;
        ShowReuseAmount();
        timerAnimations.Hide();
        Unlock();
    }

    private void UpdateTimeText(float seconds)
    {
        if ((int)seconds == previousSeconds)
            return;
        previousSeconds = (int)seconds;
        timeText.Text = ((float)previousSeconds).ToTimeFormat(Units);
    }

    private void ShowReuseAmount()
    {
        reuseAmountText.Text = ReuseAmount.ToString(CultureInfo.InvariantCulture);
        if (ReuseAmount != 0 && !reuseAmountImageAnimation.IsShow)
            reuseAmountImageAnimation.Show();
        else if (ReuseAmount == 0 && reuseAmountImageAnimation.IsShow)
            reuseAmountImageAnimation.Hide();
    }

    private void Answer(bool isEarned)
    {
        isAsking = false;
        if (!isEarned)
            return;
        ReuseAmount--;
        if (!this.Exists())
        {
            Grant(null);
            return;
        }
        ShowReuseAmount();
        Grant(() => OnFlyEnd?.Invoke());
        if (ReuseAmount <= 0)
        {
            StartCountDown(info.secondsToReuseAmountUpdate);
            Save();
        }
        else
            Tweens.Delay(TRACK_REWARD_OFFER_DELAY, this, static button => RewardTicketUser.Instance.TryTrackRewardOffer(button)).LinkTo(Node);
    }

    private void Save()
    {
        upgradePopUpButtonData.lastSeconds = previousSeconds;
        upgradePopUpButtonData.dateTime = QanDateTime.Now;
        Saved = upgradePopUpButtonData;
    }
}
