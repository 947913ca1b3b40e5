namespace Game;

/// <summary>Shoots only when it is charged, and charges only after its character has landed.</summary>
public sealed class PlasmaPrechargingBulletController : BulletController, IFrameStep
{
    public EffectHandler? collectTeslaEffect;

    /// <summary>Seconds.</summary>
    public float chargeTime;

    private bool canCharge, isCharged;
    private float timer;

    public override void Initialize(BaseCharacter character)
    {
        Forget();
        base.Initialize(character);
        character.OnRespawn += Character_OnRespawn;
        character.OnParachuteLanded += Character_OnParachuteLanded;
        character.OnKill += Character_OnKill;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        if (!isCharged)
            return false;
        StartCharging();
        return base.Fire(targetUnit, direction, bulletDamage, character, bulletRange, isCritical);
    }

    void IFrameStep.FrameStep()
    {
        if (!canCharge || isCharged)
            return;
        timer += Clock.FrameSeconds;
        isCharged = timer >= chargeTime;
    }

    protected override void Wake() => collectTeslaEffect?.Clear();

    protected override void Destroyed() => Forget();

    private void StartCharging()
    {
        collectTeslaEffect?.Clear();
        collectTeslaEffect?.PlayEffectWithoutDestroy();
        timer = 0;
        isCharged = false;
    }

    /// <summary>Whoever dies drops those who waited for it, so this is asked for again in each life.</summary>
    private void Character_OnRespawn()
    {
        connectedCharacter!.OnKill -= Character_OnKill;
        connectedCharacter.OnKill += Character_OnKill;
        StartCharging();
    }

    private void Character_OnParachuteLanded() => canCharge = true;

    private void Character_OnKill()
    {
        canCharge = false;
        collectTeslaEffect?.Clear();
    }

    private void Forget()
    {
        if (connectedCharacter is not { } character)
            return;
        character.OnRespawn -= Character_OnRespawn;
        character.OnParachuteLanded -= Character_OnParachuteLanded;
        character.OnKill -= Character_OnKill;
    }
}
