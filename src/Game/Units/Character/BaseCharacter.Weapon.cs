namespace Game;

/// <summary>What it holds in its hands.</summary>
public abstract partial class BaseCharacter
{
    public Gun? weapon;

    /// <summary>Carries the weapon; it may go with a bone. Without one the weapon stays where it was authored.</summary>
    public Node? weaponRoot;

    private Node? weaponPoint;

    public Gun? Weapon => weapon;

    /// <summary>Goes with <see cref="weaponRoot"/> but is not scaled by what is between them.</summary>
    public Node? WeaponPoint => weaponPoint;

    public virtual void ChangeGunShotEffect(ITemplate<EffectHandler>? shotEffect) => weapon?.ChangeShotEffect(shotEffect);

    public bool TryCreateWeaponPoint()
    {
        if (weaponPoint is not null || weaponRoot is null)
            return false;
        weaponPoint = new Node("WeaponPoint");
        weaponPoint.SetParent(Node);
        HoldWeapon();
        return true;
    }

    public void TryInitializeWeapon(Gun? weapon)
    {
        if (weapon is null)
            return;
        if (weaponPoint is not null)
            weapon.Node.SetParent(weaponPoint);
        weapon.Initialize();
    }

    private void InitializeWeapon()
    {
        randomizedFireDelay = useFirstShotDelay ? firstShotDelay : RandomizedFireDelay;
        SetCharacterParameter(CharacterParameterType.Damage, bulletDamage);
        TryCreateWeaponPoint();
        if (BulletController is null)
            ChangeBulletController(bulletController);
        if (RotationTransform is null)
            ChangeRotationTransform(rotationTransform);
        if (CheckBulletDirectionTransform is null)
            ChangeCheckDirectionTransform(useCustomTransformForCheckBulletDirection ? customTransformForCheckBulletDirection : BulletController?.Node);
        TryInitializeWeapon(weapon);
    }

    private void HoldWeapon()
    {
        weaponPoint!.SetPose(weaponRoot!.Position, weaponRoot.Rotation);
        weaponPoint.LocalScale = weaponRoot.WorldScale / Node.LocalScale;
    }

    private void DropWeapon()
    {
        if (weapon is null)
            return;
        if (weaponPoint is not null)
            weapon.Node.SetParent(model);
        weapon.DropWeapon();
    }
}
