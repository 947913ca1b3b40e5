using System.Globalization;

namespace Game;

/// <summary>The badge of a rank, its name, and the points on the way to the next one.</summary>
public sealed class RankView : Component
{
    public required BaseAnimation showHideAnimation;
    public required Label rankPointsText, rankNameText;
    public required Image icon, fillingImage;
    public TweenAnimationInfo fillImageInfo = new(duration: 0.2f, delay: 0) { isNeedIgnoreTimeScale = true };

    private Tween fillTween;

    public Image FillingImage => fillingImage;
    public Image MainIcon => icon;

    public void Show() => showHideAnimation.Show();

    public void Hide() => showHideAnimation.Hide();

    public void UpdateViewByCurrentRank() => UpdateView(RankManager.GetCurrentRankInfo(), CommonObjectsData.GetCurrentRankData(), RankManager.RankPoints);

    /// <summary>The rank as it was before these points came.</summary>
    public void UpdateViewByPointsSubtraction(int points)
    {
        var info = RankManager.GetRankInfoByPointsSubtracting(points, out var pointsLeft, out var level);
        UpdateView(info, CommonObjectsData.GetRankData(level), pointsLeft);
    }

    public void UpdateView(RankInfo info, CommonRankData data, int rankPoints)
    {
        icon.Picture = data.mainSprite;
        rankNameText.Text = info.RankName;
        SetText(rankPoints, info.pointsNeededForNextRank);
        fillingImage.Fill = Share(rankPoints, info.pointsNeededForNextRank);
    }

    public void SetText(int rankPoints, int rankPointsNeeded) =>
        rankPointsText.Text = string.Create(CultureInfo.InvariantCulture, $"{rankPoints}/{rankPointsNeeded}");

    public void FillByAnimation(int rankPoints, int rankPointsNeeded)
    {
        fillTween.Kill(); // or it would write its old fill over the new one
        var fill = Tweens.Value(fillingImage, fillingImage.Fill, Share(rankPoints, rankPointsNeeded), fillImageInfo.Duration, static (image, fill) => image.Fill = fill);
        fillTween = fillImageInfo.Setup(fill, fillingImage.Node);
    }

    public void CompleteFillTween() => fillTween.Complete();

    /// <summary>A rank that nothing follows has an empty bar.</summary>
    private static float Share(int points, int needed) => needed > 0 ? (float)points / needed : 0;
}
