namespace Game;

/// <summary>How much a unit bears, how it heals, and what becomes of it when it is dead. Times are seconds.</summary>
public sealed class HealthSettings
{
    public float healthPoints;
    public bool canHeal = true;

    /// <summary>Without a hit, before healing begins.</summary>
    public float healDelay;

    /// <summary>From nothing to full.</summary>
    public float healingTime;
    public bool canRespawn = true;

    /// <summary>A dead unit that cannot respawn is put away.</summary>
    public bool isNeedDestroy = true;

    /// <summary>How: switched off, else back to the pool, else destroyed.</summary>
    public bool shouldDisableObject, shouldAddToPool = true;
    public float respawnTime;

    public HealthSettings Clone() => (HealthSettings)MemberwiseClone();
}
