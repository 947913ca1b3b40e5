namespace Game;

/// <summary>Each missile that has left the rack is missing there until the next ones are loaded.</summary>
public class MissileLauncherUnit : LauncherUnit
{
    /// <summary>Its barrel lies along the +z of what turns it.</summary>
    private new const float BODY_ROTATION_ANGLE = 180;

    /// <summary>Pitches the rack along the way that its missiles take.</summary>
    public Node launcherTransformForXRotation = null!;

    /// <summary>What is seen of one that lies in the rack.</summary>
    public ITemplate<Node> launcherRocketVisualPrefab = null!;

    /// <summary>One for each place of the rack; null where it is empty.</summary>
    private readonly List<Node?> visualRockets = [];
    private readonly Action<int> onGrenadeThrown;
    private GrenadeController? grenadeController;

    public MissileLauncherUnit() => onGrenadeThrown = GrenadeController_OnGrenadeThrown;

    public Node LauncherTransformForXRotation { get; set; } = null!;

    public override void Initialize()
    {
        LauncherTransformForXRotation = launcherTransformForXRotation;
        base.Initialize();
        BodyRotationAngle = BODY_ROTATION_ANGLE;
    }

    public override void PhysicsStep()
    {
        if (isAlive && currentFireDelay >= randomizedFireDelay)
            TryCreateVisualRockets();
        base.PhysicsStep();
    }

    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        base.SetBodyRotation(direction, isInstance);
        if (!IsInFight || enemy is null || grenadeController is not { } rack)
            return;
        Span<Vector3> way = stackalloc Vector3[rack.curveResolution];
        rack.GetCurveWayPoints(rack.Node.Position, GetCenterPositionForUnit(enemy), way);
        GunAim.Pitch(LauncherTransformForXRotation, way[1] - way[0]);
    }

    /// <summary>The rack is filled anew.</summary>
    public override void ChangeBulletController(BaseBulletController? newBulletController)
    {
        grenadeController?.OnGrenadeThrown -= onGrenadeThrown;
        base.ChangeBulletController(newBulletController);
        grenadeController = newBulletController as GrenadeController;
        grenadeController?.OnGrenadeThrown += onGrenadeThrown;
        SetupVisualRockets();
    }

    public override void ApplyUpgradeOverrides(UnitOverridesInfo? unitOverridesInfo)
    {
        var aim = new GunAim(RotationTransform, LauncherTransformForXRotation);
        base.ApplyUpgradeOverrides(unitOverridesInfo);
        LauncherTransformForXRotation = (unitOverridesInfo as MissileLauncherOverridesInfo)?.NewLauncherTransformForXRotation ?? LauncherTransformForXRotation;
        aim.Restore(RotationTransform, LauncherTransformForXRotation);
    }

    /// <summary>Empties the rack. It is filled when the launcher has loaded.</summary>
    public void SetupVisualRockets()
    {
        foreach (var rocket in visualRockets)
        {
            if (rocket is not null)
                Pool.Return(rocket);
        }
        visualRockets.Clear();
        for (var i = 0; i < grenadeController?.GrenadesCount; i++)
            visualRockets.Add(null);
    }

    public void TryCreateVisualRockets()
    {
        for (var i = 0; i < visualRockets.Count; i++)
        {
            if (visualRockets[i] is not null)
                continue;
            var rack = grenadeController!.Node;
            var places = grenadeController.StartGrenadeTransforms;
            visualRockets[i] = Pool.Take(launcherRocketVisualPrefab, (places.Count > 0 ? places[i] : rack).Position, rack.Rotation, rack);
        }
    }

    private void GrenadeController_OnGrenadeThrown(int grenadeIndex)
    {
        if (grenadeIndex >= visualRockets.Count || visualRockets[grenadeIndex] is not { } rocket)
            return;
        Pool.Return(rocket);
        visualRockets[grenadeIndex] = null;
    }
}
