namespace Content;

/// <summary>A wave on the road of rewards: taken, waiting for the player, or still to be cleared.</summary>
public sealed class WaveUiItem : Component
{
    public required Label levelText, waveText;
    public required Image waveImage;

    /// <summary>In the place of the number.</summary>
    public required Node claimedSign, lastWaveSign;
    public required IPicture claimedSprite, clearedSprite, aheadSprite;
    public required ScaleAnimation scaleAnimation;

    private Tween delay;

    public WaveOfLevel Wave { get; private set; }

    public void Initialize(WaveOfLevel wave, bool isClaimed)
    {
        Wave = wave;
        levelText.Text = LocalizedTexts.GetLevelText(wave.Level);
        waveText.Text = $"{wave.Index + 1}";
        waveImage.Picture = isClaimed ? claimedSprite : WaveRewardGenerator.IsCleared(wave) ? clearedSprite : aheadSprite;
        claimedSign.IsOn = isClaimed;
        lastWaveSign.IsOn = !isClaimed && wave.IsLast;
        waveText.Node.IsOn = !isClaimed && !wave.IsLast;
    }

    /// <param name="seconds">of real time until it comes</param>
    public void Show(float seconds) => After(seconds, static animation => animation.Show());

    /// <param name="seconds">of real time until it goes</param>
    public void Hide(float seconds) => After(seconds, static animation => animation.Hide());

    private void After(float seconds, Action<ScaleAnimation> begin)
    {
        delay.Kill();
        delay = Tweens.Delay(seconds, scaleAnimation, begin).SetClock(TweenClock.Real).LinkTo(Node);
    }
}
