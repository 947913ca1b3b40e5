namespace Game;

/// <summary>What a rush does to one unit: nothing hurts it, and it fires faster.</summary>
public sealed class RushModeUnitComponent : Component
{
    public EffectGenerationInfo? unitEffectGenerationInfo;

    /// <summary>Seconds in which the effect grows and shrinks.</summary>
    public float showHideEffectDuration = 0.5f;

    /// <summary>Shots per second.</summary>
    public float newFireRate = 6;

    private BaseUnit? attachedUnit;
    private bool isActive;
    private EffectHandler? createdEffect;

    public void Connect(BaseUnit unit) => attachedUnit = unit;

    /// <summary>Twice is harmless.</summary>
    public void Activate()
    {
        if (isActive || attachedUnit is not { } unit)
            return;
        isActive = true;
        unit.CanReceiveDamage = false;
        unit.CanShowBlockedNotification = true;
        ShowEffect();
        if (unit is BaseCharacter { FireRate: > 0 } character)
            character.Changes.Give(this, fireRate: newFireRate / character.FireRate);
    }

    public void Deactivate()
    {
        if (!isActive)
            return;
        isActive = false;
        attachedUnit!.CanReceiveDamage = true;
        attachedUnit.CanShowBlockedNotification = false;
        HideEffect();
        attachedUnit.Changes.TakeBack(this);
    }

    protected override void Destroyed() => Tweens.Kill(this);

    private void ShowEffect()
    {
        createdEffect = unitEffectGenerationInfo?.CreateAndPlayEffect();
        if (createdEffect is null)
            return;
        var scale = createdEffect.Node.LocalScale;
        createdEffect.Node.LocalScale = Vector3.Zero;
        createdEffect.Node.ScaleTo(scale, showHideEffectDuration).SetId(this);
    }

    private void HideEffect()
    {
        if (createdEffect.Exists())
            createdEffect.Node.ScaleTo(0, showHideEffectDuration).SetId(this).OnDone(createdEffect, static effect => effect.Destroy());
        createdEffect = null;
    }
}
