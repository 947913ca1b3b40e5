namespace Game;

/// <summary>It crumbles in stages, and bursts at the end.</summary>
public partial class InGameBase
{
    /// <summary>Shares of its health at which it crumbles, the highest first.</summary>
    public List<float> healthFactorsToChangeSkin = [];

    /// <summary>Of each crumbling and of the end.</summary>
    public EffectGenerationInfo baseCrushEffect = new();

    /// <summary>Seconds from the effect to the new look, and from its fall to the explosion.</summary>
    public float delayBeforeChangeSkin = 0.3f, delayBeforeExplode = 1;
    public float crushCameraShakeAmplitude = 3, crushCameraShakeTime = 0.4f;

    /// <summary>The whole building, below the base's own node. The broken one takes its place.</summary>
    public Node? baseParent;
    public ITemplate<BreakableObject>? brokenBase;

    /// <summary>Newtons for one step, on each piece.</summary>
    public float explodeBaseMagnitude;
    public Vector3 explodeBaseAdditionalDirection;

    /// <summary>So many stages are behind it. Healing does not give them back.</summary>
    private int currentSkinStage;

    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        collider?.IsOn = false;
        spawnedHealRewardPopup?.Hide();
        Tweens.Delay(delayBeforeExplode, this, static home => home.Burst()).SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    /// <summary>One stage a hit.</summary>
    private void TryCrumble()
    {
        if (currentSkinStage >= healthFactorsToChangeSkin.Count || CurrentHealthFactor >= healthFactorsToChangeSkin[currentSkinStage])
            return;
        currentSkinStage++;
        Crush();
        Tweens.Delay(delayBeforeChangeSkin, this, static home => home.upgradedSkinComponent?.UpgradeApplied(home.currentSkinStage, true))
            .SetClock(TweenClock.Unpaused).LinkTo(Node);
    }

    /// <summary>As whoever left it finds it again.</summary>
    private void ShowDamage()
    {
        currentSkinStage = healthFactorsToChangeSkin.Count(factor => CurrentHealthFactor < factor);
        upgradedSkinComponent?.UpgradeApplied(currentSkinStage, false);
        TryOfferHealing();
    }

    private void Mend()
    {
        var stage = healthFactorsToChangeSkin.FindIndex(factor => CurrentHealthFactor > factor);
        if (stage >= 0)
            upgradedSkinComponent?.UpgradeApplied(stage, true);
    }

    private void Burst()
    {
        baseParent?.IsOn = false;
        brokenBase?.Create(Node).BreakSpherically(explodeBaseMagnitude, explodeBaseAdditionalDirection);
        Crush();
    }

    private void Crush()
    {
        baseCrushEffect.CreateAndPlayEffect();
        CameraController.Instance.ShakeCurrentCamera(crushCameraShakeTime, crushCameraShakeAmplitude);
    }
}
