namespace Content;

/// <summary>Keeps the roads full of the enemy.</summary>
internal sealed class Horde(BattleMap map) : Component, IPhysicsStep
{
    private const int Most = 200;
    private const float SecondsBetween = 0.05f;

    private static readonly Template<Marcher>[] kinds =
    [
        Soldiers.Enemy(EnemyFigures.Soldier, 40, MuzzleEffects.EnemyRifle), Soldiers.Enemy(EnemyFigures.Shotgun, 60, MuzzleEffects.EnemyShotgun),
        Soldiers.Enemy(EnemyFigures.Sniper, 30, MuzzleEffects.EnemySniper), Soldiers.Enemy(EnemyFigures.Kamikaze, 30, MuzzleEffects.EnemyRattle),
    ];

    private float untilNext;

    /// <summary>At the start they are already on their way.</summary>
    protected override void Start()
    {
        Loot.Limit();
        for (var i = 0; i < Most; i++)
        {
            var road = map.Lanes[i % map.Lanes.Length];
            var piece = i % 3 == 0 ? 2 : 1;
            Send(road, piece, Vector2.Lerp(road[piece - 1], road[piece], Dice.Game.Share()));
        }
    }

    void IPhysicsStep.PhysicsStep()
    {
        untilNext -= Clock.PhysicsStep;
        if (untilNext > 0 || Combatant.Foes >= Most)
            return;
        untilNext = SecondsBetween;
        var road = Dice.Game.Pick(map.Lanes);
        Send(road, 1, road[0]);
    }

    private static void Send(Vector2[] road, int next, Vector2 place)
    {
        var kind = kinds[Dice.Game.Between(0, kinds.Length)];
        var scatter = Dice.Game.InCircle() * 2;
        Pool.Take(kind, new Vector3(place.X + scatter.X, 0, place.Y + scatter.Y), Turning.FromYaw(180)).Begin(road, next);
    }
}
