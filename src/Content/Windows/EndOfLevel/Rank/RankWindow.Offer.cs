namespace Content;

/// <summary>More points for an advertisement or a ticket, then the celebration of a new rank.</summary>
public sealed partial class RankWindow : IRewardOfferSender
{
    public required CustomButton noThanksButtons, adsRankPointsButton, continueButton;
    public required Label adsRankPointsText;
    public required ITemplate<RankWindowRewardScreen> rankWindowRewardScreen;

    /// <summary>Real seconds.</summary>
    public float delayToShowRewardScreen = 0.6f;

    /// <summary>All but the reward screen, which it makes room for.</summary>
    public required Group mainCanvasGroup;
    public TweenAnimationInfo hideMainCanvasGroupAnimation = new() { isNeedIgnoreTimeScale = true };

    private int rewardedRankPoints;
    private RankWindowRewardScreen? rewardScreen;

    public bool IsNeedSendRewardOffer => adsRankPointsButton is { IsShow: true, IsLocked: false } && rewardedRankPoints > 0;
    public bool IsNeedShowTicketsValueBar => IsNeedSendRewardOffer;
    public string RewardOfferName => PlexaApp.RewardedRankPoints;

    public void FailToSendRewardOffer() { }

    /// <summary>By the highest level in the table that was won; 0 for no offer.</summary>
    public static int CalculateRewardRankPoints()
    {
        var (points, best) = (0, 0);
        foreach (var (level, offered) in AbTestController.AdsRankPointsByLevel ?? [])
        {
            if (level > best && level <= ProgressManager.LastCompletedLevel)
                (points, best) = (offered, level);
        }
        return points;
    }

    private void PrepareOffer()
    {
        rewardedRankPoints = CalculateRewardRankPoints();
        adsRankPointsText.Text = $"+{rewardedRankPoints}";
        noThanksButtons.OnClick += NoThanksButton_OnClick;
        continueButton.OnClick += ContinueButton_OnClick;
        adsRankPointsButton.OnClick += AdsRankPointsButton_OnClick;
        LockOffer();
    }

    private void LockOffer()
    {
        noThanksButtons.Lock();
        adsRankPointsButton.Lock();
    }

    private void ShowAdsButtons()
    {
        if (rewardedRankPoints <= 0)
        {
            continueButton.Show();
            return;
        }
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
        foreach (var button in (ReadOnlySpan<CustomButton>)[adsRankPointsButton, noThanksButtons])
        {
            button.Unlock();
            button.Show();
        }
    }

    private void AdsRankPointsButton_OnClick(CustomButton button) => RewardTicketUser.Instance.TryShowRewardForTicket(PlexaApp.RewardedRankPoints, isEarned =>
    {
        if (isEarned)
            PayOffer();
    });

    private void PayOffer()
    {
        noThanksButtons.Hide(isImmediate: true);
        adsRankPointsButton.Hide(isImmediate: true);
        LockOffer();
        RankManager.AddRankPoints(rewardedRankPoints);
        wasRankRaised |= IsEnoughToRise(rewardedRankPoints);
        CollectStars(rewardedRankPoints, flyFromButtonControlPoints, null, wasRankRaised ? ShowRewardScreen : () => continueButton.Show());
    }

    private void NoThanksButton_OnClick(CustomButton button)
    {
        LockOffer();
        GoOn();
    }

    private void ContinueButton_OnClick(CustomButton button)
    {
        continueButton.Lock();
        GoOn();
    }

    private void GoOn()
    {
        if (wasRankRaised)
            ShowRewardScreen();
        else
            Close();
    }

    private void ShowRewardScreen()
    {
        LockOffer();
        Tweens.Delay(delayToShowRewardScreen, this, static window => window.OpenRewardScreen()).SetClock(TweenClock.Real).LinkTo(Node);
    }

    private void OpenRewardScreen()
    {
        rewardScreen?.Node.Destroy();
        rewardScreen = rankWindowRewardScreen.Create(Node);
        rewardScreen.OnContinueButtonClicked += RankWindowRewardScreen_OnContinueButtonClicked;
        rewardScreen.Initialize();
        rewardScreen.Show();
        FadeMainPage(0);
    }

    private void RankWindowRewardScreen_OnContinueButtonClicked()
    {
        FadeMainPage(1);
        Close();
    }

    private void FadeMainPage(float alpha) =>
        hideMainCanvasGroupAnimation.Setup(mainCanvasGroup.FadeTo(alpha, hideMainCanvasGroupAnimation.Duration), Node);
}
