namespace Content;

/// <summary>Counts down to the next opening that costs nothing, and to more of those that an advertisement pays for.</summary>
public sealed partial class PackageUiPanel
{
    private const TimeConvert Clockwise = TimeConvert.Hours | TimeConvert.Minutes | TimeConvert.Seconds;

    public List<BaseAnimation> freePackageInAnimations = [];
    public Label? freePackageInText;

    /// <summary>Says when there are openings for advertisements again.</summary>
    public Node? limitedRefreshesPanel;
    public Label? limitedAdsBuyTimerText;

    private bool isFreeBuying;

    public void TryInitializeFreeOpening(PackageObject package)
    {
        isFreeBuying = package.IsNextOpeningFree;
        buyButton?.IsFree = isFreeBuying;
        if (package.packageInfo.isFreeAfterTime && !isFreeBuying)
            freePackageInAnimations.Show();
        else
            freePackageInAnimations.Hide();
    }

    /// <summary>By the clock on the wall, which also goes on while the game is slow or asleep.</summary>
    private IEnumerator<Wait> CountDown(PackageObjectInfo info)
    {
        while (true)
        {
            if (info.isFreeAfterTime && !isFreeBuying)
            {
                var left = info.delayForFreePackage - Package.PassSecondsCountForFreeOpening;
                freePackageInText?.Text = ((float)left).ToTimeFormat(Clockwise);
                if (left <= 0)
                    Refresh();
            }
            if (info.isLimitedAdsAvailable && !isFreeBuying)
            {
                var left = (float)(Package.DateTimeForUpdateLimitedAdsCount - QanDateTime.Now).TotalSeconds;
                limitedAdsBuyTimerText?.Text = LocalizedTexts.GetRefreshesInText(left, Clockwise);
                if (left <= 0)
                    Refresh();
            }
            yield return Wait.RealSeconds(1);
        }
    }
}
