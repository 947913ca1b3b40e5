using System.Globalization;

namespace Game;

/// <summary>Counts down to the next opening that costs nothing.</summary>
public sealed partial class PackageUiPanel
{
    public List<BaseAnimation> freePackageInAnimations = [];
    public Label? freePackageInText;

    private readonly BackwardTimer freePackageTimer = new();
    private int remainingSecondsLeft;

    public void TryInitializeFreeOpening(PackageObject package)
    {
        freePackageTimer.Stop();
        var isFree = package.IsNextOpeningFree;
        buyButton?.IsFree = isFree;
        if (!package.packageInfo.isFreeAfterTime)
            return;
        if (isFree)
        {
            remainingSecondsLeft = 0;
            freePackageInAnimations.Hide();
            return;
        }
        freePackageInAnimations.Show();
        var wait = package.packageInfo.delayForFreePackage - package.PassSecondsCountForFreeOpening;
        ShowRemaining(wait);
        freePackageTimer.Start(wait, () => PackageObject_OnOpened(package), left => ShowRemaining((int)MathF.Ceiling(left)));
    }

    private void ShowRemaining(int seconds)
    {
        if (seconds == remainingSecondsLeft)
            return;
        remainingSecondsLeft = Math.Max(0, seconds);
        var span = TimeSpan.FromSeconds(remainingSecondsLeft);
        freePackageInText?.Text = string.Create(CultureInfo.InvariantCulture, $"{span.Hours:00}:{span.Minutes:00}:{span.Seconds:00}");
    }
}
