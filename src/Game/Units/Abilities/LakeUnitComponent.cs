namespace Game;

/// <summary>What is special about a unit in water.</summary>
public sealed class LakeUnitComponent : UnitComponent
{
    /// <summary>Swims with its own effect, not the lake's.</summary>
    public bool isRewriteEffect;
    public ITemplate<EffectHandler>? characterInWaterEffectPrefab;

    /// <summary>Drowns in its own way, not the lake's.</summary>
    public bool isRewriteBodyWaterContact;
    public BodyToWaterContactInfo bodyToWaterContactInfo = new();

    /// <summary>Water and thin ice do not notice it.</summary>
    public bool isCanFlyAboveLake;

    /// <summary>What its death in water leaves out.</summary>
    public bool isDisableRagdollOnDeath, isDisableBreakingOnDeath;
    public bool isCanPlayDeathEffect = true;

    /// <summary>How much the waves lift it less.</summary>
    public float heavyFactor;

    /// <summary>How much it weighs on ice.</summary>
    public int frozenLakeWeight = 1;
}
