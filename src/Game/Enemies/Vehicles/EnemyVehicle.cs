namespace Game;

/// <summary>Leaves tracks and a wreck, breaks what stands in its way, and drives through web traps.</summary>
public class EnemyVehicle : Enemy, ICollided
{
    /// <summary>Of the wreck, round which the squad has to go.</summary>
    public Collider? deathCollider;
    public List<Trail> trails = [];
    public bool canBreakObjectsOnCollision;

    public override List<Body> LakeRigidbodies => rigidbody is null ? [] : [rigidbody];
    public override List<Body> SetByLakeForceBodies => LakeRigidbodies;
    public override bool ShouldIgnoreWebTrap => true;

    public override void Initialize()
    {
        base.Initialize();
        EnabledTrails(false);
        LieInTheWay(false);
    }

    /// <summary>Whoever drives is not stopped by what he has destroyed.</summary>
    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        LieInTheWay(killer is not VehicleUnit);
        EnabledTrails(false);
    }

    public override void Respawn(bool isInstance)
    {
        base.Respawn(isInstance);
        LieInTheWay(false);
    }

    /// <summary>Out of a fight the turret turns back to where the vehicle drives.</summary>
    public override void PhysicsStep()
    {
        if (!IsEnemyEnabled)
            return;
        base.PhysicsStep();
        if (IsInFight)
            return;
        isNeedMove = true;
        SetBodyRotation(-Node.Forward, false);
    }

    public void EnabledTrails(bool isEnabled)
    {
        foreach (var trail in trails)
        {
            if (!isEnabled)
                trail.Clear();
            trail.IsLaying = isEnabled;
        }
    }

    void ICollided.Struck(in Collision collision)
    {
        if (isInitialized && canBreakObjectsOnCollision)
            collision.Other.Node.GetAbove<IBreakableByVehicle>()?.Break(isEnemy: true, Node);
    }

    protected override void ModelStartHiding()
    {
        base.ModelStartHiding();
        LieInTheWay(false);
    }

    protected override void OnParachuteLand()
    {
        base.OnParachuteLand();
        EnabledTrails(true);
    }

    /// <summary>Nobody pushes it aside.</summary>
    private void LieInTheWay(bool isLying)
    {
        if (deathCollider is null)
            return;
        deathCollider.IsOn = isLying;
        rigidbody?.IsKinematic = isLying;
    }
}
