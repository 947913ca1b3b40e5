namespace Game;

/// <summary>A floe of a frozen lake. Whoever steps on it, and each shot, cracks it a little more.</summary>
public sealed class FrozenLakePart : Component, IAffectedByBullet, ITouched
{
    private const int BULLET_WEIGHT = 2, UnitsOwnWeight = -1;

    /// <summary>Real seconds before somebody who has left may crack it again.</summary>
    private const float DELAY_TO_EXIT = 1;

    /// <summary>Its ice, with the ground on it; and where it breaks, if not in its middle.</summary>
    public required ModelView renderer;
    public Node? rewriteParticleSpawnPoint;

    /// <summary>Its own looks, from whole to almost broken, instead of the lake's.</summary>
    public bool isRewriteCrackTextures;
    public List<Model> crackTextures = [];

    private readonly Occupants<BaseUnit> unitsInside = new();

    /// <summary>Real seconds of the game, at which each of them went.</summary>
    private readonly Dictionary<BaseUnit, double> left = [];
    private List<Model> textures = [];

    /// <summary>The floe, who has stepped on it, and the weight; without anybody it was a shot.</summary>
    public event Action<FrozenLakePart, BaseUnit?, int>? OnEnter;

    public ModelView Renderer => renderer;
    public List<Model> Textures => textures;

    public void SetTextures(List<Model> common) => textures = isRewriteCrackTextures ? crackTextures : common;

    public Vector3 GetParticleSpawnPosition()
    {
        if (rewriteParticleSpawnPoint is { } place)
            return place.Position;
        var (low, high) = renderer.Model.Bounds;
        return renderer.Node.ToWorldPoint((low + high) / 2);
    }

    public void BulletCollided(BaseUnit? owner, float damage, bool isCritical) => OnEnter?.Invoke(this, null, BULLET_WEIGHT);

    public void Explode(float explosionForce, Vector3 direction, Vector3 explosivePosition, float explosiveRadius, bool isHeavyComponentAvailable) { }

    void ITouched.Entered(Collider own, Collider other)
    {
        if (!own.IsTrigger || other.Get<BaseUnit>() is not { } unit || !unitsInside.Enter(other, unit))
            return;
        if (!left.Remove(unit, out var time) || Clock.RealSeconds >= time + DELAY_TO_EXIT)
            OnEnter?.Invoke(this, unit, UnitsOwnWeight);
    }

    void ITouched.Left(Collider own, Collider other) => unitsInside.Leave(other);

    protected override void Wake() => unitsInside.OnLeft += unit => left[unit] = Clock.RealSeconds;

    protected override void Disable() => unitsInside.Clear();
}
