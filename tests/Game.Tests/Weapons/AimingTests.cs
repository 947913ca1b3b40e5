namespace Game.Tests;

public class AimingTests
{
    [Fact]
    public void AShotMeetsWhoeverCanBeMet()
    {
        var random = new Random(1);
        float Any(float most) => (random.NextSingle() * 2 - 1) * most;
        for (var i = 0; i < 500; i++)
        {
            // Every fourth runs exactly along an axis, as on a straight road.
            var muzzle = new Vector3(Any(20), 1, Any(20));
            var target = new Vector3(Any(20), 2, Any(20));
            if (i % 4 == 0)
                target = i % 8 == 0 ? target with { X = muzzle.X } : target with { Z = muzzle.Z };
            var way = Vector3.Normalize(new Vector3(Any(1), 0, Any(1)));
            var speed = random.NextSingle() * 12;
            var force = 4 + random.NextSingle() * 20;
            var aim = PredictPositionCalculator.GetPredictedUnitPosition(muzzle, target, way, speed, new FireTowardsInfo(force));
            Assert.True(float.IsFinite(aim.X + aim.Z) && aim.Y == target.Y);
            if (speed >= force)
                continue;
            var seconds = Vector3.Distance(aim with { Y = 0 }, muzzle with { Y = 0 }) / force;
            var reached = target + way * speed * seconds;
            Assert.True(Vector3.Distance(reached, aim) < 0.02f, $"{muzzle} {target} {way} {speed} {force}: {aim} and not {reached}");
        }
    }

    [Theory]
    [InlineData(0, 10, 0)] // a shot that stands
    [InlineData(5, 0, 0)] // the shooter stands on the target
    [InlineData(5, 0, 20)] // faster than the shot
    public void WhoCannotBeMetIsAimedAtWhereHeIs(float force, float distance, float speed)
    {
        var target = new Vector3(0, 0, distance);
        Assert.Equal(target, PredictPositionCalculator.GetPredictedUnitPosition(Vector3.Zero, target, Vector3.UnitZ, speed, new FireTowardsInfo(force)));
    }

    /// <summary>Who hurries away is hardly slower than a missile. He will not run like this for so long.</summary>
    [Theory]
    [InlineData(0.04f, 2)]
    [InlineData(0.18f, 0)]
    public void NobodyIsLedFarAhead(float speed, float lead)
    {
        Field.Open();
        var target = Field.Enemy(default, enemy => enemy.speedCoefficient = speed);
        target.SetMovementByPoints(Field.Way(default, new Vector3(0, 0, 40)), 0, false);
        Field.Run(0.2f);
        var muzzle = target.Position - new Vector3(0, 0, 8);
        var aim = PredictPositionCalculator.GetPredictedUnitPosition(muzzle, target, new FireTowardsInfo(10), new() { isPredictedCalculation = true });
        Assert.Equal(lead, aim.Z - target.Position.Z, 0.01f);
    }

    [Theory]
    [InlineData(999, "999")]
    [InlineData(1099, "1K")]
    [InlineData(12345, "12.3K")]
    [InlineData(999999, "999.9K")]
    [InlineData(1250000, "1.2M")]
    [InlineData(999999999, "1B")]
    [InlineData(-5000, "-5000")]
    public void LargeNumbersAreCutShort(int number, string text) => Assert.Equal(text, NumberConvertationService.Short(number));
}
