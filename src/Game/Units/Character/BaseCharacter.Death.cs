namespace Game;

/// <summary>Falling, lying and sinking.</summary>
public abstract partial class BaseCharacter
{
    /// <summary>Seconds after death.</summary>
    public float disablePhysicsHideTime = 2, deadBodyHideTime = 5;
    public float deathForce = 100, yAdditionalDeathForce;

    /// <summary>The body sinks to a metre below this height.</summary>
    public float yAdditionalHideModel;

    /// <summary>Seconds.</summary>
    public float deadBodyFallTime = 2;

    public event Action<BaseCharacter>? OnDeadBodyStartHide;

    public bool IsRagdollForcedWhileDeath { get; set; } = true;
    public bool IsRagdollEnabled => ragdoll is { IsRagdollEnabled: true };
    public bool IsCanEnableRagdollOnDeath { get; set; } = true;
    public bool IsCanBreakOnDeath { get; set; } = true;
    public Vector3? RewriteDeathForceDirection { get; set; }
    public Vector3 DeathForceDirection => RewriteDeathForceDirection ?? -Node.Forward;
    public float DeathForceMultiply { get; set; } = 1;
    public Vector3 ResultDeathForce => Vector3.UnitY * yAdditionalDeathForce + DeathForceDirection * deathForce * DeathForceMultiply;

    /// <summary>Seconds, for the next death only.</summary>
    public float AddToHideBodyDelay { get; set; }

    public void TryEnableRagdoll(bool isWithForce) { }

    public void TryDisableRagdoll() { }

    public void TryEnableMainRagdollBone(bool isEnabled) { }

    protected virtual void StartDisablePhysics() { }

    protected virtual void ModelStartHiding() => OnDeadBodyStartHide?.Invoke(this);

    protected virtual void OnDeadBodyHide() { }
}
