namespace Game.Tests;

public class GroundTests
{
    [Fact]
    public void SlotsAreFilledFromBelow()
    {
        Field.Open();
        var rays = BatchRaycastManager.Instance;
        for (var i = 0; i < BatchRaycastManager.MAX_COUNT; i++)
        {
            Assert.True(rays.TryRegisterRaycastCommandUser(out var slot));
            Assert.Equal(i, slot);
        }
        Assert.False(rays.TryRegisterRaycastCommandUser(out var none));
        Assert.Equal(-1, none);
        Assert.True(rays.TryUnregisterUser(7));
        Assert.False(rays.TryUnregisterUser(7));
        Assert.True(rays.TryRegisterRaycastCommandUser(out var freed));
        Assert.Equal(7, freed);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(12)]
    public void FeetStayOnTheGround(float slope)
    {
        Field.Open();
        var hill = new Node
        {
            Layer = Layer.Ground, LocalAngles = new Vector3(-slope, 0, 0), Components = { new BoxCollider(10, 2, 60) { Centre = new Vector3(0, -1, 0) } },
        };
        Scenes.Active.Add(hill);
        var unit = Field.Soldier(new Vector3(0, 1.5f, 0), static unit => (unit.maxGravityApplyDistance, unit.limitedSpeed) = (0.1f, 4)); // 6 m/s
        for (var step = 0; step < 150; step++)
        {
            unit.MoveCharacter(new Vector3(0, 0, 50), 0, false, true);
            App.Frame(Clock.PhysicsStep);
        }
        var ground = MathF.Tan(float.DegreesToRadians(slope)) * unit.Position.Z;
        Assert.True(unit.Position.Z > 5);
        Assert.Equal(ground, unit.Position.Y, 0.05f);
    }

    /// <summary>Half of a large battle stands and shoots.</summary>
    [Fact]
    public void WhoeverStandsStillCostsNothingUntilHeIsPushed()
    {
        Field.Open();
        var enemy = Field.Enemy(default, static enemy => enemy.IsEnabledOnStart = true);
        Field.Run(4);
        Assert.True(enemy.Rigidbody!.IsAsleep);
        enemy.Rigidbody.AddVelocity(new Vector3(10, 0, 0));
        Field.Run(0.5f);
        Assert.True(enemy.Position.X > 0.3f);
    }

    [Fact]
    public void WhoIsHeldStaysAtHisHeight()
    {
        Field.Open();
        var unit = Field.Soldier();
        for (var step = 0; step < 50; step++)
        {
            unit.MoveCharacter(new Vector3(9, 0, 0), 3.5f, false, true);
            App.Frame(Clock.PhysicsStep);
        }
        Assert.Equal(3.5f, unit.Position.Y, 0.001f);
        Assert.True(unit.Position.X > 1);
    }
}
