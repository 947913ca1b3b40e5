namespace Content;

/// <summary>Mines that wait in the enemies' way. Those of sappers are among the <see cref="EnemyShots"/>.</summary>
public static class Mines
{
    public static readonly Template<Mine> Mine = new("Shots/Mine", static () =>
        Lay(new Mine { damage = 120, explosionRadius = 2.5f, explosionLayerMask = LayerMask.FoesAndScenery }, Layer.EnemyZone, TrapFigures.Mine));

    /// <summary>Four around one.</summary>
    public static readonly Template<MineField> Field = new("Traps/MineField", static () => new Node
    {
        Components =
        {
            new MineField
            {
                minePrefab = Mine,
                positionForMines = { new(-1.2f, 0, -0.8f), new(1.2f, 0, -0.8f), new(0, 0, 0), new(-1.2f, 0, 0.8f), new(1.2f, 0, 0.8f) },
            },
        },
    });

    /// <param name="zone">the layer that feels those whom it waits for</param>
    internal static Node Lay(Mine mine, int zone, Model model)
    {
        mine.collider = new SphereCollider(0.6f) { IsTrigger = true };
        (mine.explodeDelay, mine.explosionForce, mine.damageCurve, mine.shouldShakeCamera) = (0.2f, 600, Curve.Line(1, 0.3f), true);
        (mine.preExplodeEffect, mine.explodeEffect) = (ShotEffects.MineArmed.Once(), BlastEffects.ExplosionSmall.Once());
        return new Node { Layer = zone, Components = { mine.collider, mine, new ModelView { Model = model } } };
    }
}
