namespace Game;

/// <summary>A gun on a build spot. It sees, and mostly turns, only within the sector in front of it, which is drawn on the ground.</summary>
public abstract class AngledTower : BaseTower
{
    public PlayerActivator activator = null!;

    /// <summary>Degrees to either side. All round is 180: with 0 it would only shoot straight ahead.</summary>
    public float deactivateGunAngle = 90;

    /// <summary>Whoever is nearer is not shot at; 0 leaves it as the activator has it.</summary>
    public float minRadius;
    public AttackArea attackArea = null!;

    /// <summary>Where it looked when it was built.</summary>
    private Vector3 startForward;
    private Vector3 restScale;
    private Tween bounce;

    /// <summary>Degrees to either side, now.</summary>
    public float DeactivateGunAngle { get; private set; }

    /// <summary>Of the radius with which it was built.</summary>
    public float CurrentRadiusScale { get; private set; } = 1;
    public override CharacterActivator AttackActivator => activator;
    public override List<BaseUnit> VisibleEnemies => activator.VisibleEnemies;
    public float CurrentAttackRadius => activator.Radius;
    public float CurrentMinRadius => activator.MinRadius;

    public override void Initialize()
    {
        base.Initialize();
        startForward = Node.Forward;
        ChangeRadiusScale(1, minRadius, true);
        ChangeAngle(deactivateGunAngle, true);
        BouncePlayer();
    }

    /// <param name="newMinRadius">0 leaves it as it is</param>
    public void ChangeRadiusScale(float newRadiusScale, float newMinRadius, bool isImmediate)
    {
        activator.SetRadius(activator.StartRadius * newRadiusScale, newMinRadius);
        CurrentRadiusScale = newRadiusScale;
        attackArea.ChangeRadius(activator.Radius, activator.MinRadius, isImmediate);
    }

    public void ChangeAngle(float newDeactivateAngle, bool isImmediate)
    {
        attackArea.ChangeAngle(newDeactivateAngle, isImmediate);
        DeactivateGunAngle = activator.DeactivateAngle = newDeactivateAngle;
    }

    /// <summary>It jumps for joy, and its area with it.</summary>
    public void BouncePlayer()
    {
        if (bounce.IsActive)
            Node.LocalScale = restScale; // or it would stay swollen for good
        bounce.Kill();
        restScale = Node.LocalScale;
        var info = CommonLevelSettings.Instance.UpgradedUnitShowInfo.bounceAnimationInfo;
        bounce = Tweens.Value(this, 0f, 1f, info.Duration, static (tower, share) => tower.Swell(share)).SetDelay(info.Delay).LinkTo(Node);
        attackArea.BounceAttackArea();
    }

    public override void ChangeUpgradeLevel(int upgradeLevel)
    {
        base.ChangeUpgradeLevel(upgradeLevel);
        BouncePlayer();
    }

    /// <summary>No farther than its sector.</summary>
    public override void SetBodyRotation(Vector3 direction, bool isInstance)
    {
        if (IsInSector(-direction))
            base.SetBodyRotation(direction, isInstance);
    }

    /// <summary>A ruin neither looks for targets nor shows how far it could shoot.</summary>
    public override void Kill(BaseUnit? killer)
    {
        base.Kill(killer);
        activator.KillPlayer();
        attackArea.Node.IsOn = false;
    }

    /// <summary>Whether its area is seen through whatever stands on it.</summary>
    public void SetFireAreaStencil(bool isEnabled)
    {
        if (isEnabled)
            attackArea.EnableStencil();
        else
            attackArea.DisableStencil();
    }

    /// <summary>For kinds that keep their old target when the new one stands outside the sector.</summary>
    protected void SetEnemyInSector(BaseUnit? enemy)
    {
        if (enemy is null || IsInSector((enemy.Position - Position) with { Y = 0 }))
            base.SetEnemy(enemy);
    }

    private bool IsInSector(Vector3 way) => way.AngleTo(startForward) <= DeactivateGunAngle;

    private void Swell(float share)
    {
        var show = CommonLevelSettings.Instance.UpgradedUnitShowInfo;
        Node.LocalScale = restScale + new Vector3(show.bounceAnimationInfo.Curve.At(share) * show.bounceAdditionalScale);
    }
}
