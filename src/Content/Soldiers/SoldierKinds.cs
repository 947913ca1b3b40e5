namespace Content;

/// <summary>Everybody who can stand on the squad field.</summary>
public static class SoldierKinds
{
    public static readonly SoldierKind Soldier = new(PlayerUnitType.Soldier)
    {
        Figure = SoldierFigures.Soldier.In, Flash = MuzzleEffects.Rifle, SightRadius = 8, BulletRange = 11,
    };

    internal static readonly SoldierKind[] All = [Soldier];
}
