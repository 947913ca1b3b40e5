namespace Game;

/// <summary>A blow that hits whoever stands in a sphere.</summary>
public class AreaMeleeBulletController : BaseBulletController
{
    public float damageDelay, radius;
    public uint attackMask = LayerMask.Friends;
    public Vector3 offset;

    public uint AttackMask => attackMask;
    public float DamageDelay { get; private set; }
    public Vector3 Offset { get; private set; }
    public float Radius { get; private set; }
    public override ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }
    public override int BulletsCount => 1;

    public void ChangeParameters(float? damageDelay = null, Vector3? offset = null, float? radius = null) =>
        (DamageDelay, Offset, Radius) = (damageDelay ?? DamageDelay, offset ?? Offset, radius ?? Radius);

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) => true;
}
