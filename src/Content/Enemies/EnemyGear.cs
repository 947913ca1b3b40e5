namespace Content;

/// <summary>What enemies take out only when they need it.</summary>
public static class EnemyGear
{
    public static readonly Model Pistol = new("Gear/Pistol", static m =>
    {
        using (m.Place(Vector3.Zero, scale: Weapon.Size))
            Weapons.Pistol(Paints.RedDark).Build(m);
    });
}
