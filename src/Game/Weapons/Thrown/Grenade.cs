namespace Game;

/// <summary>Explodes where it lands: everybody near takes the whole damage.</summary>
public sealed class Grenade : BaseGrenade
{
    private const int EXPLODE_HIT_COLLIDERS_COUNT = 20;

    public override void Explode()
    {
        base.Explode();
        new Blast
        {
            Centre = Node.Position, Radius = explosionRadius, Mask = explosionLayerMask, MostColliders = EXPLODE_HIT_COLLIDERS_COUNT,
            Owner = owner, Damage = damage, IsCritical = isCritical, Force = isNeedExplosivePush ? explosionForce : null,
        }.Strike();
        Pool.Return(Node);
    }
}
