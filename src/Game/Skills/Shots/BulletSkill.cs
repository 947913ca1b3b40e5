namespace Game;

/// <summary>Changes the bullets that its character fires, whatever gun a star gives him. Weapons without bullets of their own leave it idle.</summary>
public abstract class BulletSkill : Skill
{
    private BulletController? gun;

    protected BulletSkill(BaseCharacter character) : base(character)
    {
        character.OnBulletControllerChanged += FollowGun;
        FollowGun();
    }

    public override void Release()
    {
        attachedCharacter.OnBulletControllerChanged -= FollowGun;
        gun?.OnBulletFired -= BulletController_OnBulletFired;
    }

    protected abstract void BulletController_OnBulletFired(Bullet bullet);

    private void FollowGun()
    {
        gun?.OnBulletFired -= BulletController_OnBulletFired;
        gun = attachedCharacter.BulletController as BulletController;
        gun?.OnBulletFired += BulletController_OnBulletFired;
    }
}
