namespace Content;

/// <summary>The player's rank: its badge, its name, and the points on the way to the next one. Each kind lays them out in its own way.</summary>
public abstract class RankView : Piece, ITranslated
{
    private const float FillSeconds = 0.3f;

    private readonly Label name, points;
    private readonly Image fill;

    private RankInfo? shown;
    private Tween fillTween;

    private protected RankView(Label name, Label points, Bar bar) => (this.name, this.points, fill) = (name, points, bar.Image);

    public Image Badge { get; } = new();
    public string Points => points.Text;

    /// <summary>Of the bar.</summary>
    public float Fill => fill.Fill;

    /// <summary>Where points land.</summary>
    public Node Goal => fill;

    public void Translate() => name.Text = shown?.RankName ?? "";

    public void UpdateViewByCurrentRank() =>
        UpdateView(RankManager.GetCurrentRankInfo(), CommonObjectsData.GetCurrentRankData(), RankManager.RankPoints);

    /// <summary>As it was before these points came.</summary>
    public void UpdateViewByPointsSubtraction(int points)
    {
        var info = RankManager.GetRankInfoByPointsSubtracting(points, out var pointsLeft, out var level);
        UpdateView(info, CommonObjectsData.GetRankData(level), pointsLeft);
    }

    /// <summary>More points than before in the same rank.</summary>
    public void Grow(int rankPoints, int rankPointsNeeded)
    {
        ShowPoints(rankPoints, rankPointsNeeded);
        fillTween.Kill();
        fillTween = fill.FillTo(ShareOf(rankPoints, rankPointsNeeded), FillSeconds).SetClock(TweenClock.Real).LinkTo(Node);
    }

    /// <summary>For a rank that is new: its points are still to come.</summary>
    public void Empty() => fill.Fill = 0;

    public void UpdateView(RankInfo info, CommonRankData data, int rankPoints)
    {
        shown = info;
        Badge.Picture = data.mainSprite;
        Translate();
        ShowPoints(rankPoints, info.pointsNeededForNextRank);
        fillTween.Kill();
        fill.Fill = ShareOf(rankPoints, info.pointsNeededForNextRank);
    }

    /// <summary>The last rank needs none.</summary>
    private void ShowPoints(int rankPoints, int rankPointsNeeded) =>
        points.Text = rankPointsNeeded > 0 ? $"{Math.Max(0, rankPoints)}/{rankPointsNeeded}" : "";

    /// <summary>The last rank's bar is full.</summary>
    private static float ShareOf(int rankPoints, int rankPointsNeeded) => rankPointsNeeded > 0 ? (float)rankPoints / rankPointsNeeded : 1;
}
