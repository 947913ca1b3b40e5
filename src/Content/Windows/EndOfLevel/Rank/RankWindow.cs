namespace Content;

/// <summary>
/// Plays again how the level's points came into the rank, which has them already: star by star into the bar. Then more are offered,
/// and a new rank is celebrated.
/// </summary>
public sealed partial class RankWindow : BaseWindow
{
    /// <summary>Real seconds for whoever earned none.</summary>
    private const float DELAY_TO_HIDE_IF_NONE_RANK_POINTS_EARNED = 1.5f;

    private const float SecondsBetweenStars = 0.16f;

    /// <summary>After a defeat the next try matters more: the page goes by itself, unless it has something to offer.</summary>
    private const float SecondsAfterDefeat = 3;

    private static readonly Template<EffectHandler> burst = RewardEffects.ChestBurst.OnCanvas("RankBurst", MomentSounds.RankUp);

    public static readonly Template<RankWindow> Window = WindowTemplate.Of<RankWindow>(WindowType.Rank, static () => new RankWindow().Build());

    private readonly RankPortrait rank = new();
    private readonly StarPurse purse = new();
    private readonly FlightArea flight = new();
    private readonly WayOn wayOn = new(PlexaApp.RewardedRankPoints, Icons.RankPoint);

    /// <summary>All but the reward screen, which it makes room for.</summary>
    private readonly Group page = new();

    private readonly FlyControlPoints fromLevel, fromOffer;

    /// <summary>Points still to fly; the rank that is seen, its points, and what it takes to leave it.</summary>
    private int rankPointsEarned, seenRank, currentRankPoints, rankPointsNeeded;
    private Tween goingByItself;

    private RankWindow()
    {
        fromLevel = flight.Route(FlyingPieces.RankPoint, purse.Star, rank.Goal);
        fromOffer = flight.Route(FlyingPieces.RankPoint, wayOn.Offer, rank.Goal);
        fromLevel.delayBetweenItems = fromOffer.delayBetweenItems = SecondsBetweenStars;
        wayOn.GoOn.OnClick += _ => GoOn();
        wayOn.Offer.OnClick += _ => AskForMore();
    }

    /// <summary>Before the level.</summary>
    public int FormerRank { get; private set; }

    public RankView RankView => rank;

    public string StarsLeft => purse.Left.Text;

    public CustomButton ContinueButton => wayOn.GoOn;

    private bool WasRankRaised => RankManager.RankLevel > FormerRank;

    public override void Show(BaseWindowInfo screenInfo)
    {
        if (screenInfo is RankWindowInfo info)
            Prepare(info);
        base.Show(screenInfo);
        CurrencyItemsController.Instance.HideCurrencies();
    }

    private Node Build()
    {
        var come = Appearing.Fade(seconds: 0.2f);
        var leave = Appearing.Fade();
        var light = new Radiance(RankPortrait.BadgeAt);
        light.Node.IsOn = !LevelManager.IsLevelLost; // nobody celebrates over his own ruin
        leave.setInBegin = false; // the light comes by itself
        animations = [come, purse.Pop];
        HideAnimations = [leave];
        return new Node
        {
            Rect = Rect.OverScreen(), Components = { new Group(), leave, this },
            Children =
            {
                new Dusk(),
                new SidePage
                {
                    Children =
                    {
                        light,
                        new Node("Coming")
                        {
                            Rect = new Rect(), Components = { new Group(), come },
                            Children =
                            {
                                new Node("Page")
                                {
                                    Rect = new Rect(), Components = { page },
                                    Children =
                                    {
                                        new Ribbon("Your rank", Panels.Blue, 84)
                                        {
                                            Rect = new Rect(720, 180) { At = Spot.Top, Y = -290 }, Components = { new Popping(0.1f) },
                                        },
                                        rank, purse, wayOn,
                                    },
                                },
                            },
                        },
                    },
                },
                flight,
            },
        };
    }

    private void Prepare(RankWindowInfo info)
    {
        rankPointsEarned = info.rankPointsEarned;
        rankPointsNeeded = RankManager.GetRankInfoByPointsSubtracting(rankPointsEarned, out currentRankPoints, out seenRank).pointsNeededForNextRank;
        FormerRank = seenRank;
        purse.Left.Text = $"{rankPointsEarned}";
        rank.UpdateViewByPointsSubtraction(rankPointsEarned);
        PrepareOffer();
        info.onShowed += Replay;
    }

    private void Replay()
    {
        if (rankPointsEarned == 0)
            Tweens.Delay(DELAY_TO_HIDE_IF_NONE_RANK_POINTS_EARNED, Close).SetClock(TweenClock.Real).LinkTo(Node);
        else
            CollectStars(rankPointsEarned, fromLevel, CountDown, () => LeadOn(rewardedRankPoints > 0));
    }

    private void CollectStars(int count, FlyControlPoints route, Action? onStart, Action onEnd) =>
        flight.Controller.StartCollectCurrencyAnimation(count, route, onStart, OnStarFlown, onEnd);

    private void CountDown() => purse.Left.Text = $"{--rankPointsEarned}";

    private void OnStarFlown(BaseAnimation star)
    {
        currentRankPoints++;
        if (rankPointsNeeded > 0 && currentRankPoints >= rankPointsNeeded)
            ShowNextRank();
        rank.Grow(currentRankPoints, rankPointsNeeded);
    }

    private void ShowNextRank()
    {
        seenRank++;
        currentRankPoints = 0;
        var info = RankManager.GetRankInfo(seenRank);
        rankPointsNeeded = info.pointsNeededForNextRank;
        rank.UpdateView(info, CommonObjectsData.GetRankData(seenRank), currentRankPoints);
        rank.Empty();
        rank.Bounce();
        burst.Create(rank.Badge).PlayEffect();
    }

    /// <summary>All stars have landed.</summary>
    private void LeadOn(bool hasOffer)
    {
        wayOn.Show(hasOffer);
        if (hasOffer)
            TellOfOffer();
        else if (LevelManager.IsLevelLost)
            goingByItself = Tweens.Delay(SecondsAfterDefeat, this, static window => window.GoOn()).SetClock(TweenClock.Real).LinkTo(Node);
    }

    private void GoOn()
    {
        goingByItself.Kill();
        wayOn.GoOn.Lock();
        CurrencyItemsController.Instance.HideCurrencies();
        if (!WasRankRaised)
        {
            Close();
            return;
        }
        wayOn.Hide();
        CelebrateLater();
    }

    private void Close() => WindowManager.Instance.Hide(WindowType.Rank);

    /// <summary>The stars that are still to fly. It goes when the last one has left.</summary>
    private sealed class StarPurse : Piece, IFrameStep
    {
        private const string Empty = "0";

        public StarPurse()
        {
            Rect = new Rect(330, 130) { Y = -400 };
            Components.Add(new Panel(Panels.Dark with { Radius = 65 }), Pop);
            Children.Add(Star, Left);
        }

        public Image Star { get; } = new(Icons.RankPoint) { Rect = new Rect(150, 150) { At = Spot.Left, X = 14, Y = 4 } };

        public Label Left { get; } = new("", Lettering.Headline) { Rect = new Rect(140, 120) { At = Spot.Right, X = -20 } };

        public BaseAnimation Pop { get; } = Appearing.Grow(0.1f);

        void IFrameStep.FrameStep()
        {
            if (Pop.IsShow && Left.Text == Empty)
                Pop.Hide();
        }
    }
}
