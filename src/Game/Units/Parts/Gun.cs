namespace Game;

/// <summary>A weapon in somebody's hands: it flashes when he fires, and flies off when he dies. Stands where the shots leave it.</summary>
public sealed class Gun : Component
{
    /// <summary>It is thrown away when its holder dies.</summary>
    public bool usePhysicsGun = true;

    /// <summary>Of the gun itself, or on another node: of a copy that takes its place, or of the part of the holder's figure that it is.</summary>
    public Body? rigidbody;
    public Collider? collider;

    /// <summary>With which it is thrown backwards and up.</summary>
    public float dropForce, dropUpForce;

    /// <summary>Spin, in radians a second.</summary>
    public Vector3 torgue;

    /// <summary>Degrees, half of them to either side.</summary>
    public float scatterAngle;

    /// <summary>What is seen in the hands, when a copy takes its place.</summary>
    public ModelView? mainRender;

    /// <summary>It is authored where its holder has it in his hands, and needs to be brought there.</summary>
    public bool isResetLocalTransform = true;

    public ITemplate<EffectHandler>? shotEffectPrefab;

    /// <summary>Of the shot effect, seen from the gun; angles in degrees.</summary>
    public Vector3 effectOffset, eulerAngles;

    private Vector3? startScale;
    private Held<EffectHandler> createdShotEffect;
    private Joint? bone;

    public Vector3 StartScale => startScale ?? Vector3.Zero;
    public ITemplate<EffectHandler>? ShotEffectPrefab { get; private set; }

    private bool HasCopy => rigidbody is not null && rigidbody.Node != Node;

    /// <summary>Back into the holder's hands.</summary>
    public void Initialize()
    {
        TryPreInitialize();
        SetPhysicsEnabled(false);
        TryReplaceToPhysicGun(false);
        if (isResetLocalTransform)
            (Node.LocalPosition, Node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        Node.LocalScale = StartScale;
    }

    public void SetPhysicsEnabled(bool isOn)
    {
        if (!usePhysicsGun)
            return;
        if (isOn)
            TryReplaceToPhysicGun(true);
        rigidbody?.IsKinematic = !isOn;
        rigidbody?.IsBlended = isOn;
        rigidbody?.HasGravity = isOn;
        collider?.IsOn = isOn;
    }

    /// <summary>Only for a gun whose body is on another node.</summary>
    public void TryReplaceToPhysicGun(bool isReplace)
    {
        if (!HasCopy)
            return;
        if (bone is not null)
        {
            bone.Mode = isReplace ? JointMode.LeadsBone : JointMode.FollowsBone;
            return;
        }
        if (mainRender is null)
            return;
        rigidbody!.Node.SetPose(mainRender.Node.Position, mainRender.Node.Rotation);
        rigidbody.Node.IsOn = isReplace;
        mainRender.Node.IsOn = !isReplace;
    }

    public void DropWeapon()
    {
        DeactivateObject();
        if (!usePhysicsGun)
            return;
        SetPhysicsEnabled(true);
        var astray = float.DegreesToRadians(Dice.Looks.Between(-scatterAngle, scatterAngle) / 2);
        var back = -Node.Forward.RotatePointByYAxis(astray);
        rigidbody?.AddForce(back * dropForce + Vector3.UnitY * dropUpForce);
        rigidbody?.AddSpin(torgue);
    }

    public void SpawnShotEffect()
    {
        ActivateObject();
        createdShotEffect.Value?.PlayEffectWithoutDestroy();
    }

    /// <summary>The shot effect is there from now on, for every shot.</summary>
    public void ActivateObject()
    {
        if (ShotEffectPrefab is null || createdShotEffect.Value is not null)
            return;
        var flash = Pool.Take(ShotEffectPrefab, Node.Position);
        MoveFireEffect(flash);
        createdShotEffect = flash;
    }

    public void DeactivateObject()
    {
        createdShotEffect.Value?.Destroy();
        createdShotEffect = default;
    }

    public void MoveFireEffect(EffectHandler effectHandler)
    {
        effectHandler.Node.SetParent(Node, keepWorldPose: false);
        effectHandler.Node.LocalPosition = effectOffset;
        effectHandler.Node.LocalAngles = eulerAngles;
    }

    /// <summary>One more effect at the muzzle.</summary>
    public void PlayFireEffect(EffectGenerationInfo effectGenerateInfo)
    {
        if (effectGenerateInfo.CreateAndPlayEffect() is { } effect)
            MoveFireEffect(effect);
    }

    public void TryStopEffect()
    {
        if (createdShotEffect.Value is { } effect && effect.IsPlaying())
            effect.StopEffect();
    }

    /// <summary>From the next shot on.</summary>
    public void ChangeShotEffect(ITemplate<EffectHandler>? shotEffect)
    {
        DeactivateObject();
        ShotEffectPrefab = shotEffect;
    }

    /// <summary>Remembers its size, once.</summary>
    public void TryPreInitialize() => startScale ??= Node.LocalScale;

    protected override void Wake()
    {
        TryPreInitialize();
        bone = rigidbody?.Get<Joint>();
        ShotEffectPrefab ??= shotEffectPrefab;
    }
}
