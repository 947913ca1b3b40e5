namespace Content;

/// <summary>Everybody who can stand on the squad field. Each has a file of his own, and a touch of his own.</summary>
public static partial class SoldierKinds
{
    /// <summary>Of a barrack. Better ones come with its later stars, and are dressed like it.</summary>
    public static readonly Template<BasePlayer>
        Guard = new("Soldiers/Guard", static () => SoldierTemplate.BuildGuard(Soldier, damage: 14)),
        Veteran = new("Soldiers/Veteran", static () => SoldierTemplate.BuildGuard(Soldier, damage: 19, level: 7)),
        Elite = new("Soldiers/Elite", static () => SoldierTemplate.BuildGuard(Soldier, damage: 24, level: 10));

    /// <summary>In the order in which they come to the player.</summary>
    internal static SoldierKind[] All => field ??=
    [
        .. typeof(SoldierKinds).GetFields().Select(static kind => kind.GetValue(null)).OfType<SoldierKind>().OrderBy(static kind => kind.Priority),
    ];

    internal static SoldierKind Of(PlayerUnitType type) => Array.Find(All, kind => kind.Type == type) ?? Soldier;
}
