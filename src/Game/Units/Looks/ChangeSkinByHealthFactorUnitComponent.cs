namespace Game;

/// <summary>Cracks with a shake as its health falls. For units that live once.</summary>
public sealed class ChangeSkinByHealthFactorUnitComponent : UnitComponent
{
    /// <summary>Shares of health, highest first. One hit takes at most one step.</summary>
    public List<float> healthFactorsToChangeSkin = [];

    /// <summary>Seconds, in which the effect hides the change.</summary>
    public float delayBeforeChangeSkin = 0.3f;
    public UpgradedSkinComponent? upgradedSkinComponent;
    public EffectGenerationInfo? changeSkinEffect;
    public float crushCameraShakeAmplitude = 3, crushCameraShakeTime = 0.4f;

    private int currentSkinStage;

    public override void Hit()
    {
        if (currentSkinStage >= healthFactorsToChangeSkin.Count || attachedUnit.CurrentHealthFactor > healthFactorsToChangeSkin[currentSkinStage])
            return;
        currentSkinStage++;
        changeSkinEffect?.CreateAndPlayEffect();
        HapticsManager.Haptic(HapticType.HeavyImpact);
        CameraController.Instance.ShakeCurrentCamera(crushCameraShakeTime, crushCameraShakeAmplitude);
        Tweens.Delay(delayBeforeChangeSkin, this, static crack => crack.upgradedSkinComponent?.UpgradeApplied(crack.currentSkinStage, true))
            .SetClock(TweenClock.Unpaused).LinkTo(Node);
    }
}
