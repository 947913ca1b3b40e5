namespace Game;

/// <summary>Burns everything in a box in front of it, for a while after each order. The flame that is seen is its gun's shot effect.</summary>
public sealed class FlameController : BaseBulletController, IUpdatableObject
{
    private const int MostColliders = 15;

    public Gun? connectedGun;

    /// <summary>Of the burns that it sets; seconds.</summary>
    public float timeBetweenPoisonFlame = 1;
    public int poisonsCount = 2;
    public EffectGenerationInfo poisonEffectGenerationInfo = new();

    /// <summary>The middle of the box, seen from here, and its whole size.</summary>
    public Vector3 flameOffset, flameSize;
    public uint flameMask;

    /// <summary>Seconds: of a flame after one order, and between its hits.</summary>
    public float maxActiveTime, delayForDamage;

    private readonly Burns poisonFlames = new();
    private float currentActiveTime, currentDelayForDamage;

    public bool IsInAttack { get; set; }

    /// <summary>Hits of one order: the flame's first one, and those of the burn that it sets.</summary>
    public override int BulletsCount => 1 + poisonsCount;

    public override void Initialize(BaseCharacter character)
    {
        connectedCharacter?.OnIsInFight -= Character_OnIsInFight;
        base.Initialize(character);
        character.OnIsInFight += Character_OnIsInFight;
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        currentActiveTime = 0;
        currentDelayForDamage = delayForDamage;
        IsInAttack = true;
        return true;
    }

    public void StopAttack()
    {
        IsInAttack = false;
        TryStopAttackEffect();
    }

    public void TryStopAttackEffect() => connectedGun?.TryStopEffect();

    public void UpdateObject(float deltaTime)
    {
        if (IsInAttack)
            Burn(deltaTime);
        else
            TryStopAttackEffect();
        poisonFlames.Tidy();
    }

    protected override void Wake() => UpdateController.AddObject(this);

    protected override void Destroyed()
    {
        connectedCharacter?.OnIsInFight -= Character_OnIsInFight;
        UpdateController.RemoveObject(this);
    }

    private void Burn(float seconds)
    {
        currentActiveTime += seconds;
        if (currentActiveTime > maxActiveTime)
        {
            StopAttack();
            return;
        }
        currentDelayForDamage += seconds;
        if (currentDelayForDamage < delayForDamage)
            return;
        currentDelayForDamage = 0;
        Hit(connectedCharacter!);
    }

    /// <summary>Whoever has two colliders inside is hit twice.</summary>
    private void Hit(BaseCharacter owner)
    {
        using var reached = Reached.InBox(Node.ToWorldPoint(flameOffset), flameSize, Node.Rotation, flameMask, MostColliders);
        foreach (var victim in reached)
        {
            if (!victim.Exists())
                continue;
            victim.Affected.BulletCollided(owner, owner.GetDamage(out var isCritical), isCritical);
            if (victim.Affected is BaseUnit unit)
                poisonFlames.Set(unit, owner, poisonsCount, owner.Damage, timeBetweenPoisonFlame, poisonEffectGenerationInfo);
        }
    }

    private void Character_OnIsInFight(bool isInFight)
    {
        if (!isInFight && IsInAttack)
            StopAttack();
    }
}
