namespace Game;

/// <summary>Throws a boomerang or a harpoon, and nothing more until it is back.</summary>
public sealed class BoomerangController : BaseBulletController
{
    public ITemplate<BaseBoomerang>? boomerangPrefab;

    /// <summary>Where it is caught: here, unless said otherwise.</summary>
    public Node? catchTransform;

    /// <summary>Real seconds between the order and the throw.</summary>
    public float fireDelay;

    /// <summary>What the thrower holds while it is not in the air. It may go into his hand.</summary>
    public bool shouldUseFakeBoomerang;
    public Node? fakeBoomerangView;

    private readonly Action onFlownBack;
    private BaseBoomerang? currentBoomerang;

    public BoomerangController() => onFlownBack = BaseBoomerang_OnFlownBack;

    public float FireDelay
    {
        get => fireDelay;
        set => fireDelay = value;
    }

    public override void Initialize(BaseCharacter character)
    {
        base.Initialize(character);
        CurrentBulletPrefab ??= boomerangPrefab;
        if (character.WeaponPoint is { } hand && shouldUseFakeBoomerang)
            fakeBoomerangView?.SetParent(hand);
    }

    public override bool Fire(BaseUnit? targetUnit, Vector3 direction, float bulletDamage, BaseCharacter character, float bulletRange, bool isCritical)
    {
        CanShoot = false;
        Tweens.Delay(fireDelay, (thrower: this, target: new Held<BaseUnit>(targetUnit), direction, bulletDamage, isCritical, character), static shot =>
        {
            if (shot.character.IsAlive && shot.target.Value is { } target)
                shot.thrower.FireBoomerang(target, shot.direction, shot.bulletDamage, shot.isCritical, shot.character);
            if (shot.thrower.currentBoomerang is null)
                shot.thrower.CanShoot = true;
        }).SetClock(TweenClock.Unpaused).LinkTo(Node);
        return true;
    }

    public BaseBoomerang? FireBoomerang(BaseUnit targetUnit, Vector3 direction, float bulletDamage, bool isCritical, BaseCharacter owner)
    {
        if (CurrentBulletPrefab is not { } prefab)
            return null;
        currentBoomerang = (BaseBoomerang)Pool.Take(prefab, Node.Position, Node.Rotation);
        currentBoomerang.Fire(targetUnit, bulletDamage, owner);
        currentBoomerang.Initialize(isCritical, catchTransform ?? Node);
        currentBoomerang.OnFlownBack += onFlownBack;
        fakeBoomerangView?.IsOn = false;
        return currentBoomerang;
    }

    private void BaseBoomerang_OnFlownBack()
    {
        fakeBoomerangView?.IsOn = true;
        currentBoomerang?.OnFlownBack -= onFlownBack;
        currentBoomerang = null;
        CanShoot = true;
    }
}
