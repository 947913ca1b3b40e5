namespace Content;

/// <summary>A special package is paid with an advertisement, and rests after each one.</summary>
public sealed partial class PackageUiPanel
{
    private Routine? specialCountdown;

    /// <summary>The rest begins.</summary>
    public void ResetButtonTimer()
    {
        if (!IsSpecial)
            return;
        SaveManager.SpecialPackDateTimerStart = QanDateTime.Now;
        CheckSpecialLock();
    }

    private void CheckSpecialLock()
    {
        if (buyButton is not AdsButton button || !IsSpecial)
            return;
        specialCountdown?.Stop();
        specialCountdown = Run(CountDownSpecial(button));
    }

    private IEnumerator<Wait> CountDownSpecial(AdsButton button)
    {
        if (Package.SpecialRestLeft > TimeSpan.Zero)
        {
            button.Lock();
            button.EnableLockedText(true);
        }
        while (Package.SpecialRestLeft is var left && left > TimeSpan.Zero)
        {
            button.SetSecondTimerText(left);
            yield return Wait.RealSeconds(1);
        }
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
        button.Unlock();
        button.EnableLockedText(false);
    }
}
