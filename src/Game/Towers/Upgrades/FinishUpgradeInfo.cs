namespace Game;

/// <summary>What the last star brings beside its numbers.</summary>
public sealed class FinishUpgradeInfo
{
    /// <summary>Of the fire rate that the tower was built with. What is above 1 is added.</summary>
    public float fireRateMultiplayer = 1;

    /// <summary>As long as the tower stands.</summary>
    public EffectGenerationInfo unitEffectGenerateInfo = new();
    public ITemplate<BaseBullet>? exclusiveBullet;
    public ITemplate<EffectHandler>? gunShotEffect;
}
