namespace Game;

/// <summary>Whether the weapon points at its target.</summary>
public abstract partial class BaseCharacter
{
    private const float LeastHeightToAim = 0.1f;

    /// <summary>A weapon that points straight down has lost its heading.</summary>
    private const float LeastDistanceToAim = 0.3f;

    /// <summary>Aims at where the target will be when the shot comes.</summary>
    public bool isFireTowards;
    public FireTowardsSettings fireTowardsSettings = new();
    public bool useCustomTransformForCheckBulletDirection;
    public Node? customTransformForCheckBulletDirection;

    /// <summary>Also aims up and down, with this node; without one, with the chest.</summary>
    public bool isNeedRotateByXAxis;
    public Node? aimTransform;

    /// <summary>Seen from the aiming node.</summary>
    public Vector3 aimRotateAxis = Vector3.UnitZ;

    /// <summary>Metres from the aiming node up to the barrel.</summary>
    public float barrelHeight;

    /// <summary>Whoever is nearer is aimed at as if he stood so many metres away.</summary>
    public float minDistanceForRotateByXAxis;

    /// <summary>Heights count, too.</summary>
    public bool checkYPositionForRange;

    /// <summary>Distance between the tips of two directions of length 1; 0.2 is about 11°.</summary>
    public float attackAngleVariation = 0.2f;
    public bool isForceAttackWithoutRotation;

    /// <summary>Metres within which it shoots wherever the weapon points.</summary>
    public float forceShootingRange = 0.5f;

    private Node? currentAimTransform;
    private Vector3 aimForwardLocalDirection = Vector3.UnitZ;

    /// <summary>Where the barrel is, and where it points.</summary>
    public Node? CheckBulletDirectionTransform { get; set; }

    public virtual void ChangeCheckDirectionTransform(Node? newTransform) => CheckBulletDirectionTransform = newTransform;

    public Vector3 GetCenterPositionForUnit(BaseUnit unit) => isFireTowards && BulletController is { } weapon
        ? PredictPositionCalculator.GetPredictedUnitPosition(weapon.Node.Position, unit, fireTowardsInfo, fireTowardsSettings)
        : unit.GetCenterUnitPosition(Vector3.Zero);

    /// <param name="nextRotation">from the barrel to the target</param>
    public bool IsCharacterReadyForAttackByAngle(BaseUnit unitToAttack, out Vector3 nextRotation)
    {
        var barrel = CheckBulletDirectionTransform ?? Node;
        var way = GetCenterPositionForUnit(unitToAttack) - barrel.Position;
        nextRotation = isForceAttackWithoutRotation ? way : way.ToDirection();
        if (!checkYPositionForRange)
            nextRotation.Y = 0;
        if (isForceAttackWithoutRotation || way.Length() < forceShootingRange)
            return true;
        var astray = nextRotation - barrel.Forward;
        if (!checkYPositionForRange)
            astray.Y = 0;
        return astray.Length() < attackAngleVariation;
    }

    public bool TryGetFireTowardsInfo(out FireTowardsSettings? settings, out FireTowardsInfo info)
    {
        (settings, info) = isFireTowards ? (fireTowardsSettings, fireTowardsInfo) : (null, default);
        return isFireTowards;
    }

    /// <summary>Lifts or lowers the weapon. What lies on the ground is not worth it.</summary>
    public void TryAimVerticalTo(Vector3 position)
    {
        if (!isNeedRotateByXAxis || position.Y < LeastHeightToAim || CheckBulletDirectionTransform is null || currentAimTransform is not { } aim)
            return;
        var from = aim.Position;
        var forward = aim.ToWorldDirection(aimForwardLocalDirection);
        var distance = MathF.Max(
            MathF.Max(minDistanceForRotateByXAxis, LeastDistanceToAim), new Vector2(position.X - from.X, position.Z - from.Z).Length());
        var way = (forward with { Y = 0 }).ToDirection() * distance;
        way.Y = position.Y - from.Y - barrelHeight;
        var angle = float.DegreesToRadians(forward.AngleTo(way));
        if (forward.Y < way.ToDirection().Y)
            angle = -angle;
        aim.LocalRotation *= Quaternion.CreateFromAxisAngle(aimRotateAxis, angle);
    }
}
