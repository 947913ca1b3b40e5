namespace Game;

/// <summary>Glows between two shots.</summary>
public sealed class PlasmaBulletController : BulletController
{
    /// <summary>Real seconds after a shot.</summary>
    public float delayForShowPlasmaEffect;
    public EffectHandler? collectPlasmaEffect;

    private bool wasInFight;
    private Tween playPlasmaEffectTween;

    public override void Initialize(BaseCharacter character)
    {
        connectedCharacter?.OnIsInFight -= Character_OnIsInFight;
        base.Initialize(character);
        character.OnIsInFight += Character_OnIsInFight;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        StopPlasmaEffect();
        PlayPlasmaEffect();
        return base.Fire(targetUnit, direction, bulletDamage, character, bulletRange, isCritical);
    }

    protected override void Wake() => collectPlasmaEffect?.Clear();

    private void Character_OnIsInFight(bool isInFight)
    {
        if (isInFight == wasInFight)
            return;
        wasInFight = isInFight;
        if (isInFight)
            PlayPlasmaEffect();
        else
            StopPlasmaEffect();
    }

    private void PlayPlasmaEffect() => Node.Rearm(
        ref playPlasmaEffectTween, delayForShowPlasmaEffect, this, static gun => gun.collectPlasmaEffect?.PlayEffectWithoutDestroy(), TweenClock.Unpaused);

    private void StopPlasmaEffect()
    {
        playPlasmaEffectTween.Pause();
        collectPlasmaEffect?.Clear();
    }
}
