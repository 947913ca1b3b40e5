namespace Game;

/// <summary>A wave on the road of rewards: taken, waiting for the player, or still to be cleared.</summary>
public sealed class WaveUiItem : Component
{
    public required Label levelText, waveText;
    public required Image waveImage;

    /// <summary>In the place of the number.</summary>
    public required Node claimedSign, lastWaveSign;
    public required IPicture claimedSprite, clearedSprite, aheadSprite;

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
}
