namespace Content;

/// <summary>The squad where it is hot.</summary>
public static class DesertSoldierFigures
{
    public static readonly Figure Soldier = Make("Soldier", SoldierOutfits.Soldier);
    public static readonly Figure Sniper = Make("Sniper", SoldierOutfits.Sniper);
    public static readonly Figure Shotgun = Make("Shotgun", SoldierOutfits.Shotgun);
    public static readonly Figure RocketBomber = Make("RocketBomber", SoldierOutfits.RocketBomber);
    public static readonly Figure GrenadeBomber = Make("GrenadeBomber", SoldierOutfits.GrenadeBomber);
    public static readonly Figure MiniGun = Make("MiniGun", SoldierOutfits.MiniGun);
    public static readonly Figure PlasmaGun = Make("PlasmaGun", SoldierOutfits.PlasmaGun);
    public static readonly Figure BoomerangThrower = Make("BoomerangThrower", SoldierOutfits.BoomerangThrower);
    public static readonly Figure Medic = Make("Medic", SoldierOutfits.Medic);

    private static Figure Make(string kind, Outfit outfit) => Troop.Make($"Soldiers/Desert/{kind}", Wardrobe.Ranks(Wardrobe.ForDesert(outfit)));
}
