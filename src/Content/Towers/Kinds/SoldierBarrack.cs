using static Content.Paints;
using static Content.TowerLook;

namespace Content;

public static partial class TowerKinds
{
    /// <summary>In the order in which they come: the last star's man leads.</summary>
    private static readonly Vector3[] guardsAt = [new(-0.75f, 0, 3), new(0.75f, 0, 3), new(-2.25f, 0, 3), new(2.25f, 0, 3), new(0, 0, 4)];

    /// <summary>Sends out soldiers who hold the road before it.</summary>
    public static readonly TowerKind SoldierBarrack = new(TowerUnitType.SoldierBarrack)
    {
        Look = new(ShapeSoldierBarrack),
        ScaleInMenu = 0.86f,
        Steel = [180, 230, 370],
        FirstStar = new(Damage: 16, ShotsPerSecond: 2, Health: 600),
        Stars = new Stars<SoldierBarrackUpgrades, SoldierBarrackRemoteUpgradeInfo>(
            static balance => balance.soldierBarrackUpgradeInfos, static star => new() { soldiersCount = 1 + star })
        {
            Trait = static upgrades => upgrades.replacedPrefabs =
                [[], [], new() { [SoldierKinds.Guard] = SoldierKinds.Veteran }, new() { [SoldierKinds.Guard] = SoldierKinds.Elite }],
        },
        VainSkills = [SkillType.DamagedZone],
        Builder = static () => new SoldierBarrackTowerController(),
        Recipe = BuildSoldierBarrack,
    };

    private static Node BuildSoldierBarrack(TowerKind kind)
    {
        var post = new Emplacement(kind);
        var bar = new UnitBar { Width = 0.7f, Colour = 0xFFC02E };
        var grow = new ScaleAnimation
        {
            setInBegin = true, showUiAnimationInfo = new(0.25f, 0) { ease = Ease.OutBack }, hideUiAnimationInfo = new(0.15f, 0),
        };
        var barrack = new SoldierBarrackUnit
        {
            soldiersCount = 2, delayForSpawn = 5, delayBetweenCharacterSpawn = 0.5f, rotatePlayerAnimationInfo = new(0.3f, 0),
            soldierBarrackReloadingBar = new SoldierBarrackReloadingBar { reloadingImage = bar, showHideAnimation = grow },
        };
        barrack.OnSoldiersOut += () => TowerSounds.SoldiersOut.PlayAt(barrack.Node.Position);
        var reloading = new Node("Reloading")
        {
            LocalPosition = new Vector3(0, post.Data.healthbarPositionTransform!.LocalPosition.Y + 1.1f, 0),
            Components = { bar, grow, barrack.soldierBarrackReloadingBar },
        };
        var node = post.Found(barrack, new SoldierBarrackSkillsComponent(), reloading);
        foreach (var at in guardsAt)
        {
            var place = new Node("Place") { LocalPosition = at };
            node.Children.Add(place);
            barrack.soldierInfos.Add(new SoldierInfo { soldierPoint = place, player = SoldierKinds.Guard });
        }
        return node;
    }

    /// <summary>A tent that grows into a fort. Soldiers come out in front.</summary>
    private static void ShapeSoldierBarrack(MeshBuilder m, int star)
    {
        if (star == 1)
        {
            Tent(m);
            return;
        }
        Paint trim = Pedestal.Trim(star), wall = star == 4 ? White.Dark(0.02f) : star == 3 ? Cream : Concrete;
        m.Use(Concrete.Dark(0.12f)).Box(new(0, 0.10f, 0), new(2.9f, 0.20f, 2.5f), 0.06f)
            .Use(wall).Box(new(0, 0.80f, -0.10f), new(2.3f, 1.30f, 1.9f), 0.14f, 0.97f, 2).Use(Black).Box(new(0, 0.62f, 0.86f), new(0.82f, 1.06f, 0.12f), 0.05f)
            .Use(WoodDark).Box(new(0, 1.20f, 0.90f), new(1.04f, 0.14f, 0.16f), 0.04f);
        foreach (var side in Both.Sides)
        {
            // A saddle roof whose ridge runs from front to back.
            m.Use(Blue.Shiny(0.35f)).Box(new(side * 0.68f, 1.72f, -0.10f), new(1.62f, 0.16f, 2.30f), 0.06f, smooth: 2, turn: new(0, 0, -side * 26))
                .Use(WoodDark).Box(new(side * 0.47f, 0.62f, 0.90f), new(0.12f, 1.10f, 0.14f), 0.03f)
                .Use(Gold.Light(0.3f).Lit(0.45f)).Box(new(side * 0.80f, 0.86f, 0.87f), new(0.30f, 0.34f, 0.08f), 0.04f)
                .Use(trim).Box(new(side * 0.80f, 0.66f, 0.90f), new(0.42f, 0.07f, 0.12f), 0.02f);
            if (star > 2)
            {
                m.Use(wall).Drum(new(side * 1.20f, 0, 0.82f), 0.30f, 1.72f, 0.26f, 12)
                    .Use(BlueDark.Shiny(0.35f)).Lathe(new(side * 1.20f, 1.70f, 0.82f), [(0.38f, 0), (0.38f, 0.06f), (0, 0.56f)], 12, 0.03f)
                    .Use(Gold).Ball(new(side * 1.20f, 2.28f, 0.82f), 0.08f, 2);
            }
        }
        m.Use(trim).Box(new(0, 2.03f, -0.10f), new(0.20f, 0.14f, 2.36f), 0.05f, smooth: 2).Slab(new(0, 1.58f, 0.96f), MeshBuilder.Star(0.24f), 0.09f, 0.02f)
            .Use(ConcreteDark).Box(new(0.66f, 2.06f, -0.72f), new(0.30f, 0.66f, 0.30f), 0.05f);
        Flag(m, star);
    }

    private static void Tent(MeshBuilder m)
    {
        m.Use(Wood).Box(new(0, 0.06f, 0), new(2.5f, 0.12f, 2.3f), 0.04f).Use(Blue);
        foreach (var side in Both.Sides)
        {
            m.Use(Blue)
                .Cloth(6, 8,
                    (u, v) => new(side * (0.02f + 1.12f * v + 0.05f * MathF.Sin(v * MathF.PI)), 1.75f - 1.62f * v - 0.08f * MathF.Sin(u * MathF.PI) * (1 - v),
                    -1.0f + 2.0f * u)).Use(White).Cloth(6, 2, (u, v) => new(side * (0.42f + 0.16f * v + 0.05f), 1.20f - 0.24f * v + 0.02f, -1.01f + 2.02f * u))
                .Use(BlueDark).Cloth(2, 6, (u, v) => new(side * (0.30f * u + 0.85f * u * v + 0.08f), 1.64f - 1.52f * v, 0.96f));
        }
        m.Use(BlueDark).Cloth(6, 6, static (u, v) => new((u - 0.5f) * 2.2f * v, 1.70f - 1.58f * v, -0.96f))
            .Use(WoodDark).Rod(new(0, 0.05f, 1.0f), new(0, 1.92f, 1.0f), 0.06f).Rod(new(0, 1.76f, -1.05f), new(0, 1.76f, 1.05f), 0.05f)
            .Use(Gold).Ball(new(0, 1.96f, 1.0f), 0.09f, 2).Use(Wood).Box(new(1.02f, 0.30f, 0.82f), new(0.42f, 0.40f, 0.42f), 0.03f)
            .Use(WoodDark).Box(new(1.02f, 0.30f, 0.82f), new(0.45f, 0.08f, 0.45f), 0.02f);
        Pedestal.Sandbags(m, 1.42f, 5, 110, 250);
    }

    private static void Flag(MeshBuilder m, int star)
    {
        m.Use(Steel).Rod(new(-0.95f, 1.3f, -0.85f), new(-0.95f, 3.0f, -0.85f), 0.045f).Use(Gold).Ball(new(-0.95f, 3.05f, -0.85f), 0.08f, 2)
            .Use(Blue).Cloth(8, 3, static (u, v) => new(-0.93f + u * 0.85f, 2.92f - v * 0.50f, -0.85f + 0.09f * u * MathF.Sin(u * 7)));
        if (star == 4)
            m.Use(Spark).Ball(new(0, 2.20f, 0.96f), 0.13f).Ball(new(0, 2.20f, -1.16f), 0.13f);
    }
}
