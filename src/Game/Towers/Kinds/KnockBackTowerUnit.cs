namespace Game;

/// <summary>Its head rises as it loads, and drops with a blow that throws everybody back.</summary>
public class KnockBackTowerUnit : AngledTower, ILateStep
{
    public EffectGenerationInfo shotEffectGenerationInfo = new();
    public required Node headTransform;

    /// <summary>With a full load: metres that the head has risen, and degrees by which it leans.</summary>
    public float yHeadOffsetForAttack;
    public Vector3 headUpLocalEulerAngles;

    /// <summary>How it drops, and how it straightens.</summary>
    public TweenAnimationInfo yHeadAttackDownAnimationInfo = new(), yHeadAttackDownRotateAnimationInfo = new();

    /// <summary>Share of the load from which the head rises.</summary>
    public float yHeadAttackKickDurationPercent;

    /// <summary>Share of the height over the rest of the load.</summary>
    public Curve yHeadAttackCurve = Curve.Line();

    private Vector3 headLocalPosition;

    public override void Initialize()
    {
        base.Initialize();
        headLocalPosition = headTransform.LocalPosition;
    }

    public override void ChangeGunShotEffect(ITemplate<EffectHandler>? shotEffect)
    {
        base.ChangeGunShotEffect(shotEffect);
        shotEffectGenerationInfo.effect = shotEffect ?? shotEffectGenerationInfo.effect;
    }

    /// <summary>After the tween that still brings it down from the last blow.</summary>
    void ILateStep.LateStep()
    {
        var loaded = currentFireDelay / randomizedFireDelay;
        if (!isAlive || loaded < yHeadAttackKickDurationPercent)
            return;
        var rest = 1 - yHeadAttackKickDurationPercent;
        var share = rest > 0 ? Math.Clamp((loaded - yHeadAttackKickDurationPercent) / rest, 0, 1) : 0;
        headTransform.LocalPosition = headLocalPosition + Vector3.UnitY * yHeadAttackCurve.At(share) * yHeadOffsetForAttack;
        headTransform.LocalAngles = share * headUpLocalEulerAngles;
    }

    protected override void SetAttackAnimation()
    {
        base.SetAttackAnimation();
        shotEffectGenerationInfo.CreateAndPlayEffect();
        yHeadAttackDownAnimationInfo.Setup(headTransform.MoveLocallyTo(headLocalPosition, yHeadAttackDownAnimationInfo.Duration), Node);
        yHeadAttackDownRotateAnimationInfo.Setup(headTransform.TurnLocallyTo(Vector3.Zero, yHeadAttackDownRotateAnimationInfo.Duration), Node);
    }
}
