namespace Content;

public static partial class Foes
{
    /// <summary>Shakes the ground, each time farther: end it soon.</summary>
    public static readonly EnemyKind EarthShakers = new("EarthShaker", EnemyUnitType.EarthShaker)
    {
        Strength = new(Health: 1800, Speed: 0.028f, Sight: 5, Damage: 15, Rate: 0, Steel: 100, Coins: 42),
        Gap = Wide, Sides = TwoAbreast, Lightness = 0.15f,
        Recipe = static kind =>
        {
            var machine = new Machine(EarthShakerFigure.Figure, 2.9f, 1.4f);
            var zone = EnemyEffects.QuakeZone();
            machine.Model.Children.Add(zone.Node);
            var shaker = machine.Lead(new EnemyEarthShaker
            {
                earthShakingDamage = kind.Strength.Damage, earthShakingDamageInterval = 0.5f, earthShakingDuration = 3,
                rechargingTime = 4, earthShakingRadius = new MinMaxValue(2, 5), earthShakingRadiusIncreaseStep = 1, damagedZoneEffect = zone,
            });
            return Recruit.Enlist(shaker, kind.Strength, machine.Model, Layer.Enemy, new CapsuleCollider(1.4f, 3),
                new LoopOfLife { loop = EnemyEffects.Treads }, new BurntWreck(), new UntouchableToWebTrapEnemyComponent());
        },
    };
}
