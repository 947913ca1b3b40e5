namespace Game.Tests;

public class RouteTests
{
    static RouteTests() => Assets.Add(new EnemyGeneralSettings { movementOffsetInfos = { new(0, 0.08f, 2), new(0.08f, 0.1f, -2) } });

    [Theory]
    [InlineData(0.018f)]
    [InlineData(0.09f)]
    public void ItWalksFiftyTimesItsCoefficientASecond(float coefficient)
    {
        Field.Open();
        var enemy = Field.Enemy(default, enemy => enemy.speedCoefficient = coefficient);
        enemy.SetMovementByPoints(Field.Way(new Vector3(0, 0, 40)), 0, false);
        Field.Run(1);
        var before = enemy.Position.Z;
        Field.Run(4);
        Assert.Equal(enemy.Speed, (enemy.Position.Z - before) / 4, 0.02f * enemy.Speed);
    }

    /// <summary>From 10 metres on, the offset is that of its speed.</summary>
    [Theory]
    [InlineData(0.05f, 9.99f, 9.99f)]
    [InlineData(0.05f, 10, 2)]
    [InlineData(0.08f, float.PositiveInfinity, -2)]
    [InlineData(0.1f, float.PositiveInfinity, 0)]
    public void ItKeepsToItsSideOfTheRoad(float speed, float offset, float expected)
    {
        Field.Open();
        var enemy = Field.Enemy(new Vector3(0, 0, 20), enemy => enemy.speedCoefficient = speed);
        enemy.SetMovementByPoints(Field.Way(new Vector3(0, 0, 8), default, new Vector3(-20, 0, 0)), offset, false);
        while (enemy.MoveInfo!.currentPointIndex < 2)
            Field.Run(0.1f);
        Assert.Equal(expected, enemy.Position.X, 0.3f);
        Field.Run(15);
        Assert.InRange(Vector3.Distance(enemy.Position, new Vector3(-20, 0, -expected)), 0, 0.9f); // to the right of where it goes
    }

    [Fact]
    public void WhoeverCannotWalkForAWhileLeavesNoBendOut()
    {
        Field.Open();
        var enemy = Field.Enemy(default, static enemy => enemy.speedCoefficient = 0.05f);
        enemy.SetMovementByPoints(Field.Way(new Vector3(0, 0, 8), new Vector3(20, 0, 8)), 0, false);
        Field.Run(2.4f);
        enemy.Freeze(true);
        Field.Run(1.5f);
        enemy.Freeze(false);
        enemy.Changes.Give(this, speed: 0);
        Field.Run(1.5f);
        enemy.Changes.TakeBack(this);
        Field.Run(2);
        Assert.Equal(8, enemy.Position.Z, 1f);
    }

    [Fact]
    public void ANewRouteMayLeaveItOnItsSide()
    {
        Field.Open();
        var enemy = Field.Enemy(default);
        var points = Field.Way(new Vector3(0, 0, 9));
        enemy.SetMovementByPoints(points, 1, true);
        enemy.SetMovementByPoints(points, 5, true);
        enemy.SetMovementByPoints([], 7, false);
        Assert.Equal(1, enemy.MoveInfo!.customXOffset);
        enemy.SetMovementByPoints(points, 5, false);
        Assert.Equal(5, enemy.MoveInfo.customXOffset);
    }

    [Fact]
    public void ItGoesRoundUntilAPointIsGone()
    {
        Field.Open();
        var points = Field.Way(new Vector3(0, 0, 3), new Vector3(3, 0, 3), default);
        var enemy = Field.Enemy(default, enemy =>
        {
            enemy.speedCoefficient = 0.1f;
            enemy.isCustomMovementInfoUsed = true;
            enemy.customMoveByPointsInfo = new() { points = points, isNeedCheckPoints = true, isLooped = true, threshHold = 0.5f, nextPointThreshHold = 0.5f };
        });
        var reached = new List<int>();
        for (var step = 0; step < 300; step++)
        {
            Field.Run(0.02f);
            if (reached.Count == 0 || reached[^1] != enemy.MoveInfo!.currentPointIndex)
                reached.Add(enemy.MoveInfo!.currentPointIndex);
        }
        Assert.Equal([0, 1, 2, 0, 1, 2, 0], reached.Take(7));
        points.ForEach(static point => point.Destroy());
        Field.Run(0.5f);
        var place = enemy.Position;
        Field.Run(1);
        Assert.Equal(place.X, enemy.Position.X, 0.01f);
    }

    [Fact]
    public void APatrolGoesOnAfterAFight()
    {
        Field.Open();
        var way = Field.Way(new Vector3(3, 0, 0), new Vector3(-3, 0, 0));
        var enemy = Field.Enemy(default, enemy =>
        {
            enemy.speedCoefficient = 0.05f;
            enemy.patrolDelay = 1;
            enemy.patrolPoints = way;
        });
        Assert.Equal((-3, 3), Reach());
        var soldier = Field.Soldier(enemy.Position + enemy.Node.Forward * 4);
        Field.Run(0.5f);
        Assert.True(enemy.IsInFight);
        Assert.Equal(0, Reach(2).Right - Reach(2).Left);
        soldier.KillInstant();
        soldier.Node.Destroy();
        Assert.Equal((-3, 3), Reach());

        (int Left, int Right) Reach(int seconds = 16)
        {
            var places = new List<float>();
            for (var i = 0; i < seconds * 10; i++)
            {
                Field.Run(0.1f);
                places.Add(enemy.Position.X);
            }
            return ((int)MathF.Round(places.Min()), (int)MathF.Round(places.Max()));
        }
    }
}
