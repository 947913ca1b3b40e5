namespace Content;

public static partial class Foes
{
    /// <summary>Runs at whoever stands beside his road, and strikes him down: let him come, and step back.</summary>
    public static readonly EnemyKind Knights = new("Knight", EnemyUnitType.Soldier)
    {
        Figure = BruteFigures.Knight,
        Strength = new(Health: 420, Speed: 0.05f, Sight: 5, Damage: 24, Rate: 1, Steel: 32, Coins: 13),
        Sides = [0, -0.9f, 0.9f], Lightness = 0.7f,
        Recipe = static kind =>
        {
            var node = Recruit.OnFoot(new EnemyBrawler
            {
                isNeedStopWhenAttackBase = false, minDistanceToStop = 1.3f, shouldRotateToPlayerOnFight = true,
            }, kind);
            return Recruit.Striking(node, new MeleeBulletController { damageDelay = 0.32f }).Heard("Blow", GunSounds.Melee);
        },
    };
}
