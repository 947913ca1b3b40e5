namespace Content;

/// <summary>All that can be built on the spots. Each has a file of its own.</summary>
public static partial class TowerKinds
{
    /// <summary>By their numbers in saves.</summary>
    public static TowerKind[] All => field ??=
    [
        .. typeof(TowerKinds).GetFields().Select(static kind => kind.GetValue(null)).OfType<TowerKind>().OrderBy(static kind => kind.Type),
    ];

    /// <summary>For weapons without bullets that fly straight.</summary>
    private static SkillType[] NeedBullets => [SkillType.ThroughBullet, SkillType.BulletDamageByDistance];

    public static TowerKind Of(TowerUnitType type) =>
        Array.Find(All, kind => kind.Type == type) ?? throw new ArgumentOutOfRangeException(nameof(type), $"There is no tower of the kind {type}.");

    private static BulletController Firing(ITemplate<Bullet> bullet) => new() { bulletPrefab = bullet, isNeedHaptic = false };

    /// <summary>Aims at where its target will be.</summary>
    /// <param name="front">looks at the target, whatever the barrel's slope is</param>
    private static Node Lobbing(Node node, Node front)
    {
        var tower = node.Need<AngledTower>();
        tower.useCustomTransformForCheckBulletDirection = true;
        tower.customTransformForCheckBulletDirection = front;
        tower.isFireTowards = true;
        tower.fireTowardsSettings.isPredictedCalculation = true;
        return node;
    }
}
