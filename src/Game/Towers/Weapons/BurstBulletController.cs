namespace Game;

/// <summary>Throws a bomb from each of its places.</summary>
public class BurstBulletController : BaseBulletController
{
    public List<Node> firePlaces = [];

    public List<Node> FirePlaces => firePlaces;
    public override ITemplate<BaseBullet>? CurrentBulletPrefab { get; set; }
    public override int BulletsCount => firePlaces.Count;

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical) => true;

    public bool Fire(float bulletDamage, BaseCharacter character, bool isCritical) => true;
}
