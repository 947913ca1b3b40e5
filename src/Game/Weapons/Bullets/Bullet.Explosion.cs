namespace Game;

/// <summary>Shells and rockets explode instead of hitting one target.</summary>
public partial class Bullet
{
    private const int EXPLODE_HIT_COLLIDERS_COUNT = 100;

    /// <summary>Between the first direction and the present one: 26°.</summary>
    private const float DOT_PRODUCT_TO_DESTROY = 0.9f;

    public bool shouldExplode;

    /// <summary>It explodes when something turns it away from its course.</summary>
    public bool shouldCheckForDeviation;

    /// <summary>Metres.</summary>
    public float explosionRadius;

    /// <summary>Push on each one whom it reaches. The template's own value holds at each flight.</summary>
    public float explosionForce;
    public uint explosionLayerMask;

    /// <summary>Seconds.</summary>
    public float explodeDelay;

    /// <summary>Shown during that delay.</summary>
    public ITemplate<Node>? preExplodeEffect;
    public EffectGenerationInfo explodeEffectGenerateInfo = new();

    /// <summary>Effects appear at this height, wherever it strikes.</summary>
    public bool isCustomExplodeEffectYPosition;
    public float customExplodeEffectYPosition;

    /// <summary>Share of the damage from 0 in the middle to 1 at the edge.</summary>
    public Curve damageCurve = Curve.Line(1, 1);

    public bool shouldShakeCamera;
    public float shakeTime = 0.1f, shakeAmplitude = 1.5f;

    private Vector3 startForwardDirection;

    public void SetExplosionForce(float newForce) => explosionForce = newForce;

    public void Explode(Vector3 direction, Vector3 contactPoint)
    {
        if (explodeDelay <= 0)
        {
            ExplosionDamage(direction, contactPoint);
            return;
        }
        preExplodeEffect?.Create(Node.Position, Quaternion.Identity);
        Tweens.Delay(explodeDelay, (shell: this, direction, contactPoint), static late => late.shell.ExplosionDamage(late.direction, late.contactPoint))
            .LinkToLife(Node);
    }

    public void ExplosionDamage(Vector3 direction, Vector3 contactPoint)
    {
        if (isNeedHaptic)
            HapticsManager.Haptic(HapticType.LightImpact);
        new Blast
        {
            Centre = contactPoint, Radius = explosionRadius, Mask = explosionLayerMask,
            MostColliders = EXPLODE_HIT_COLLIDERS_COUNT, ByBody = true, AlsoTriggers = true,
            Owner = owner, Damage = hitDamage, IsCritical = isCritical, Falloff = damageCurve,
            Force = explosionForce, Direction = direction,
        }.Strike();
        explodeEffectGenerateInfo.CreateAndPlayEffect(PlaceForEffect(Node.Position), Quaternion.Identity);
        if (shouldShakeCamera)
            CameraController.Instance.ShakeCurrentCamera(shakeTime, shakeAmplitude);
    }

    private void ReadyToExplode()
    {
        if (!shouldExplode)
            return;
        startForwardDirection = Node.Forward;
        if (Node.Template?.Sample.Get<Bullet>() is { } template)
            explosionForce = template.explosionForce;
    }

    private bool HasTurnedAway() =>
        shouldExplode && shouldCheckForDeviation && Vector3.Dot(Node.Forward, startForwardDirection) < DOT_PRODUCT_TO_DESTROY;

    private Vector3 PlaceForEffect(Vector3 place) => isCustomExplodeEffectYPosition ? place with { Y = customExplodeEffectYPosition } : place;
}
