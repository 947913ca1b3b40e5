namespace Content;

/// <summary>The player's rank: badge, name, and the points on the way to the next one.</summary>
public sealed class RankView : Component, ITranslated
{
    public BaseAnimation? showHideAnimation;
    public required Label rankPointsText, rankNameText;
    public required Image icon, fillingImage;
    public TweenAnimationInfo fillImageInfo = new() { duration = 0.3f, isNeedIgnoreTimeScale = true };

    private RankInfo? shown;
    private Tween fillTween;

    public Image FillingImage => fillingImage;
    public Image MainIcon => icon;

    public void UpdateView(RankInfo info, CommonRankData data, int rankPoints)
    {
        shown = info;
        icon.Picture = data.mainSprite;
        Translate();
        SetText(rankPoints, info.pointsNeededForNextRank);
        fillTween.Kill();
        fillingImage.Fill = ShareOf(rankPoints, info.pointsNeededForNextRank);
    }

    public void Translate() => rankNameText.Text = shown?.RankName ?? "";

    public void UpdateViewByCurrentRank() =>
        UpdateView(RankManager.GetCurrentRankInfo(), CommonObjectsData.GetCurrentRankData(), RankManager.RankPoints);

    /// <summary>As it was before these points came.</summary>
    public void UpdateViewByPointsSubtraction(int points)
    {
        var info = RankManager.GetRankInfoByPointsSubtracting(points, out var pointsLeft, out var level);
        UpdateView(info, CommonObjectsData.GetRankData(level), pointsLeft);
    }

    /// <summary>The last rank needs none.</summary>
    public void SetText(int rankPoints, int rankPointsNeeded) =>
        rankPointsText.Text = rankPointsNeeded > 0 ? $"{Math.Max(0, rankPoints)}/{rankPointsNeeded}" : "";

    public void FillByAnimation(int rankPoints, int rankPointsNeeded)
    {
        fillTween.Kill();
        fillTween = fillImageInfo.Setup(fillingImage.FillTo(ShareOf(rankPoints, rankPointsNeeded), fillImageInfo.Duration), fillingImage.Node);
    }

    public void CompleteFillTween() => fillTween.Complete();

    public void Show() => showHideAnimation?.Show();

    public void Hide() => showHideAnimation?.Hide();

    /// <summary>The last rank's bar is full.</summary>
    private static float ShareOf(int rankPoints, int rankPointsNeeded) => rankPointsNeeded > 0 ? (float)rankPoints / rankPointsNeeded : 1;
}
