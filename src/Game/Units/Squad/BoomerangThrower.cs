namespace Game;

/// <summary>Throws boomerangs, which change with his level.</summary>
public sealed class BoomerangThrower : FollowerPlayer
{
    /// <summary>From this level on, until the next entry.</summary>
    public SortedList<int, ITemplate<Boomerang>> boomerangByUpgrade = [];

    public override void ChangeUpgradeLevel(int upgradeLevel)
    {
        base.ChangeUpgradeLevel(upgradeLevel);
        ITemplate<Boomerang>? last = null;
        foreach (var (level, boomerang) in boomerangByUpgrade)
        {
            if (level > upgradeLevel)
                break;
            last = boomerang;
        }
        if (last is not null)
            BulletController?.SetBullet(last);
    }
}
