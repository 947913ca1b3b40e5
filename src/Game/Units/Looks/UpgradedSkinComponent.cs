namespace Game;

/// <summary>How something looks at each of its levels.</summary>
public sealed class UpgradedSkinComponent : Component
{
    public EffectGenerationInfo? upgradeEffectGenerationInfo;

    public void UpgradeApplied(int upgradeLevel, bool isWithEffect) { }

    public void SetDefaultSkin() { }

    public void PlayUpgradeEffect() => upgradeEffectGenerationInfo?.CreateAndPlayEffect();
}
