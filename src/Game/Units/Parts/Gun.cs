namespace Game;

/// <summary>A weapon in somebody's hands, or thrown away by the dead.</summary>
public sealed class Gun : Component
{
    /// <summary>It is thrown away when its holder dies.</summary>
    public bool usePhysicsGun = true;

    /// <summary>Of the gun itself, or of a copy that takes its place when it is thrown away.</summary>
    public Body? rigidbody;
    public Collider? collider;
    public float dropForce, dropUpForce;
    public Vector3 torgue;

    /// <summary>Degrees, half to either side.</summary>
    public float scatterAngle;
    public ModelView? mainRender;

    /// <summary>It lies at its holder's origin.</summary>
    public bool isResetLocalTransform = true;
    public ITemplate<EffectHandler>? shotEffectPrefab;

    /// <summary>Where the shot effect is on the gun; angles in degrees.</summary>
    public Vector3 effectOffset, eulerAngles;

    public ITemplate<EffectHandler>? ShotEffectPrefab { get; private set; }
    public Vector3 StartScale { get; private set; }

    public void Initialize() { }

    public void SetPhysicsEnabled(bool isOn) { }

    public void TryReplaceToPhysicGun(bool isReplace) { }

    public void DropWeapon() { }

    public void SpawnShotEffect() { }

    public void ActivateObject() { }

    public void DeactivateObject() { }

    public void MoveFireEffect(EffectHandler effectHandler) { }

    public void PlayFireEffect(EffectGenerationInfo effectGenerateInfo) { }

    public void TryStopEffect() { }

    /// <summary>From the next shot on.</summary>
    public void ChangeShotEffect(ITemplate<EffectHandler>? shotEffect) { }

    public void TryPreInitialize() { }
}
