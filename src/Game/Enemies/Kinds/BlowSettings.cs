namespace Game;

/// <summary>A blow that hits whoever stands in a sphere.</summary>
public abstract class BlowSettings
{
    public float damage;

    /// <summary>Seconds from the swing to the hit.</summary>
    public float damageDelay;
    public float radius;

    /// <summary>The middle, seen from the weapon.</summary>
    public Vector3 offset;
    public EffectGenerationInfo? effectGenerateInfo;

    /// <summary>It stays where it was made, in its own size.</summary>
    public void PlayEffect()
    {
        if (effectGenerateInfo?.CreateAndPlayEffect()?.Node is not { } effect)
            return;
        effect.SetParent(null);
        effect.LocalScale = Vector3.One;
    }
}
