namespace Game.Tests;

public class TrapTests : DataTest
{
    private readonly TriggerCollisionChecker area = new();
    private int kills;

    [Fact]
    public void AWireSuffersFromEachWhomItPricksAndCanBeLaidAgain()
    {
        Field.Open();
        var wire = Lay(new WireObstacle { health = 10, damage = 15, selfDamage = 2, damageDelay = 0.49f });
        Field.Run(1);
        Assert.Equal(0, kills); // nobody has bought it
        var foes = Enumerable.Range(-1, 2).Select(static x => Enemy(new Vector3(x, 0, 0))).ToArray();
        wire.StartWork();
        Field.Run(0.6f);
        Assert.Equal((85, 0.6f), (foes[0].CurrentHealth, wire.CurrentHealthFactor));
        Field.Run(1);
        Assert.Equal((1, false, 55), (kills, wire.Node.IsOn, foes[1].CurrentHealth));
        foes[0].Node.Position = new Vector3(20, 0, 0);
        wire.StartWork();
        Field.Run(0.6f);
        Assert.Equal((55, 40, 0.8f), (foes[0].CurrentHealth, foes[1].CurrentHealth, wire.CurrentHealthFactor));
    }

    [Fact]
    public void ASwampGivesBackWhatItTook()
    {
        Field.Open();
        var swamp = Lay(new SwampObstacle { health = 100, damageBySecond = 10, fireRateCoefficient = 0.5f, speedValueCoefficient = 0.5f });
        swamp.StartWork();
        var leaves = Enemy(default);
        var dies = Enemy(Vector3.UnitX);
        var stays = Enemy(-Vector3.UnitX);
        Field.Run(0.2f);
        Assert.Equal((0.5f, 1), (leaves.SpeedCoefficient, stays.FireRate));
        leaves.Node.Position = new Vector3(20, 0, 0);
        dies.KillInstant();
        Field.Run(0.1f);
        Assert.Equal((1, 1, 0.5f), (leaves.SpeedCoefficient, dies.SpeedCoefficient, stays.SpeedCoefficient));
        swamp.StopWork();
        Assert.Equal((1, 2), (stays.SpeedCoefficient, stays.FireRate));
    }

    /// <summary>He was posted there, and would use up what the player has paid for before any enemy comes.</summary>
    [Fact]
    public void AGuardWhoStandsInASwampDoesNotDryItUp()
    {
        Field.Open();
        var swamp = Lay(new SwampObstacle { health = 100, damageBySecond = 10 });
        swamp.StartWork();
        Field.Soldier();
        Field.Run(1);
        Assert.Equal(1, swamp.CurrentHealthFactor);
        Enemy(Vector3.UnitX);
        Field.Run(1);
        Assert.Equal(0.9f, swamp.CurrentHealthFactor, 0.02f);
    }

    [Fact]
    public void AWebWaitsForTheFirstAndTakesAllWhoAreInIt()
    {
        Field.Open();
        var node = new Node("Net");
        var web = new WebTrapObstacle
        {
            trapAnimator = new Animator { Figure = Still }, trapCenterPoint = node,
            webBoneTransform = node, triggerCollisionChecker = area, speedMultiplier = 0.3f,
            webBordersSphereRadius = 1, moveToBordersDuration = 0.1f, delayForActivateTrapAfterCollision = 1,
            delayToEnableWebCollider = 0.5f, delayToHideTrap = 0.5f,
        };
        Place(web, node);
        web.StartWork();
        var first = Enemy(default);
        var second = Enemy(Vector3.UnitX * 1.5f);
        Field.Run(0.5f);
        Assert.Equal(0.3f, first.SpeedCoefficient, 0.001f);
        first.Node.Position = second.Node.Position = new Vector3(20, 0, 0);
        Field.Run(1);
        Assert.Equal((true, 1), (first.IsAlive, MathF.Round(first.SpeedCoefficient, 3)));
        first.Node.Position = default;
        second.Node.Position = Vector3.UnitX * 1.5f;
        Field.Run(1.3f);
        Assert.Equal((false, false, 1), (first.IsAlive, second.IsAlive, MathF.Round(second.Position.X, 3)));
        Field.Run(1.5f);
        Assert.Equal((1, false), (kills, second.Node.IsActive));
    }

    private static Enemy Enemy(Vector3 at) => Field.Enemy(at, static enemy => enemy.speedCoefficient = 1);

    private static Figure Still => new("Tests/Web", new Skeleton { Bones = [new Bone(-1, default)] }, new Model("Tests/Web", static _ => { }));

    private T Lay<T>(T trap) where T : WearingObstacle
    {
        trap.enterZone = area;
        trap.healthBarTransform = new Node("Sign");
        return Place(trap, trap.healthBarTransform);
    }

    private T Place<T>(T trap, Node part) where T : BaseObstacle
    {
        trap.OnKilled += _ => kills++;
        Scenes.Active.Add(new Node("Trap")
        {
            Components = { trap }, Children = { part, new Node("Area") { Components = { new SphereCollider(2) { IsTrigger = true }, area } } },
        });
        return trap;
    }
}
