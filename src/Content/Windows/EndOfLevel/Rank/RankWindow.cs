namespace Content;

/// <summary>
/// Plays again how the level's points came into the rank, which has them already: star by star into the bar. Then more are offered,
/// and a new rank is celebrated.
/// </summary>
public sealed partial class RankWindow : BaseWindow
{
    private const float DELAY_TO_HIDE_IF_NONE_RANK_POINTS_EARNED = 1.5f;

    public required RankView rankView;

    /// <summary>Points that are still to fly.</summary>
    public required Label starsCount;

    /// <summary>Plays at each new rank.</summary>
    public required BaseAnimation rankBounceAnimation;

    /// <summary>Bursts on the badge at each new rank.</summary>
    public ITemplate<EffectHandler>? showRewardParticlePrefab;
    public required FlyControlPoints flyFromBarControlPoints, flyFromButtonControlPoints;
    public required FlyValueInUiController flyValueInUiController;

    /// <summary>Still to fly, those of the rank that is seen, and what it takes to leave it.</summary>
    private int rankPointsEarned, currentRankPoints, rankPointsNeeded;
    private bool wasRankRaised;

    public override void Show(BaseWindowInfo screenInfo)
    {
        if (screenInfo is RankWindowInfo info)
            Prepare(info);
        base.Show(screenInfo);
        CurrencyItemsController.Instance.HideCurrencies();
    }

    public override void Hide(Action? onComplete = null, bool isNeedDestroy = true)
    {
        base.Hide(onComplete, isNeedDestroy);
        noThanksButtons.Hide();
        adsRankPointsButton.Hide();
        continueButton.Hide();
    }

    private void Prepare(RankWindowInfo info)
    {
        rankPointsEarned = info.rankPointsEarned;
        rankPointsNeeded = RankManager.GetRankInfoByPointsSubtracting(rankPointsEarned, out currentRankPoints, out _).pointsNeededForNextRank;
        wasRankRaised = IsEnoughToRise(rankPointsEarned);
        starsCount.Text = $"{rankPointsEarned}";
        rankView.UpdateViewByPointsSubtraction(rankPointsEarned);
        PrepareOffer();
        info.onShowed += Replay;
    }

    private bool IsEnoughToRise(int points) => rankPointsNeeded > 0 && currentRankPoints + points >= rankPointsNeeded;

    private void Replay()
    {
        if (rankPointsEarned == 0)
            Tweens.Delay(DELAY_TO_HIDE_IF_NONE_RANK_POINTS_EARNED, Close).SetClock(TweenClock.Real).LinkTo(Node);
        else
            CollectStars(rankPointsEarned, flyFromBarControlPoints, CountDown, ShowAdsButtons);
    }

    private void CollectStars(int count, FlyControlPoints route, Action? onStart, Action onEnd) =>
        flyValueInUiController.StartCollectCurrencyAnimation(count, route, onStart, OnStarFlown, onEnd);

    private void CountDown() => starsCount.Text = $"{--rankPointsEarned}";

    private void OnStarFlown(BaseAnimation star)
    {
        currentRankPoints++;
        if (IsEnoughToRise(0))
            ShowNewRank();
        rankView.SetText(currentRankPoints, rankPointsNeeded);
        rankView.FillByAnimation(currentRankPoints, rankPointsNeeded);
    }

    private void ShowNewRank()
    {
        currentRankPoints = 0;
        rankView.UpdateViewByCurrentRank();
        rankView.FillingImage.Fill = 0;
        rankPointsNeeded = RankManager.GetCurrentRankInfo().pointsNeededForNextRank;
        rankBounceAnimation.Show();
        showRewardParticlePrefab?.Create(rankView.MainIcon.Node).PlayEffect();
    }

    private void Close() => WindowManager.Instance.Hide(WindowType.Rank);
}
