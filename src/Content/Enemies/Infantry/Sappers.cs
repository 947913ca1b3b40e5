using static Content.Paints;

namespace Content;

public static partial class Foes
{
    /// <summary>Leaves mines on the road.</summary>
    public static readonly EnemyKind Sappers = new("Sapper", EnemyUnitType.Sapper)
    {
        Look = new Outfit
        {
            Weapon = Weapons.Rifle(Gold), Hat = Hats.Lamp(Gold.Dark(0.1f), Black), Pack = Packs.Mines(Iron, Alarm), Gear = Packs.Vest(Rust),
            Shirt = RedDark.Light(0.1f), Trousers = Rust, IsAngry = true, Gait = Gait.March,
        },
        Strength = new(Health: 200, Speed: 0.042f, Sight: 5, Damage: 8, Rate: 0.8f, Steel: 22, Coins: 9),
        Recipe = static kind =>
        {
            var node = Recruit.OnFoot(new Enemy(), kind,
                new BulletController { bulletPrefab = EnemyShots.Bullet }, MuzzleEffects.EnemyRifle,
                new EnemySapperComponent
                {
                    minePrefab = EnemyShots.Mine, distanceToThrowMines = new MinMaxValue(5, 8),
                    minesCount = 2, delayBetweenThrows = 0.4f, throwBackwardOffset = 0.8f,
                    yControlPointOffset = 1.5f, mineSpeed = 6,
                    deathMinesOffsets = { new Vector3(-0.8f, 0, 0.4f), new Vector3(0.8f, 0, 0.4f), new Vector3(0, 0, -0.9f) },
                });
            var pack = new Node("MinePack") { LocalPosition = new Vector3(0, 1.1f, -0.35f) };
            node.Need<EnemySapperComponent>().minesSpawnPlace = pack;
            node.Need<Enemy>().model!.Children.Add(pack);
            return node;
        },
    };
}
