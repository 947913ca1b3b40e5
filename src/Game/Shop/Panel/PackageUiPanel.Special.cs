namespace Game;

/// <summary>A special package is paid with an advertisement, and rests after each one.</summary>
public sealed partial class PackageUiPanel
{
    public event Action<PackageUiPanel>? OnAdsSpecialButtonLocked;
    public event Action<PackageUiPanel>? OnAdsSpecialButtonUnlocked;

    private Routine? specialCountdown;

    /// <summary>Its button rests.</summary>
    public bool IsLocked { get; private set; }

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
            IsLocked = true;
            button.Lock();
            button.EnableLockedText(true);
            OnAdsSpecialButtonLocked?.Invoke(this);
        }
        while (Package.SpecialRestLeft is var left && left > TimeSpan.Zero)
        {
            button.SetSecondTimerText(left);
            yield return Wait.RealSeconds(1);
        }
        IsLocked = false;
        RewardTicketUser.Instance.TryTrackRewardOffer(this);
        button.Unlock();
        button.EnableLockedText(false);
        OnAdsSpecialButtonUnlocked?.Invoke(this);
    }
}
