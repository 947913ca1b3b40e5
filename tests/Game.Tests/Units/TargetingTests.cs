namespace Game.Tests;

public class TargetingTests
{
    [Fact]
    public void TheNearestWhoCanBeSeenIsTheTarget()
    {
        Field.Open();
        var soldier = Field.Soldier();
        var far = Field.Enemy(new Vector3(0, 0, 6));
        Field.Run(0.1f);
        Assert.Same(far, soldier.Enemy);
        var hidden = Field.Enemy(new Vector3(4, 0, 0));
        var wall = Field.Wall(new Vector3(2.5f, 0, 0));
        wall.Angles = new Vector3(0, 90, 0);
        var near = Field.Enemy(new Vector3(0, 0, 5));
        Field.Run(0.1f);
        Assert.Same(near, soldier.Enemy);
        wall.Destroy();
        Field.Run(0.1f);
        Assert.Same(hidden, soldier.Enemy);

        soldier.PlayerActivator.MinRadius = 4.5f;
        Field.Run(0.1f);
        Assert.Same(near, soldier.Enemy);
        soldier.PlayerActivator.MinRadius = 0;
        soldier.PlayerActivator.SetDeactivateAngle(89);
        Field.Run(0.1f);
        Assert.Same(near, soldier.Enemy);
        near.Collider!.IsOn = false;
        far.DisableShoot();
        Field.Run(0.1f);
        Assert.Null(soldier.Enemy);
    }

    [Fact]
    public void OfTwoTheLaterComerAndAKeptOneUntilHeDiesOrHides()
    {
        Field.Open();
        var soldier = Field.Soldier();
        var first = Field.Enemy(new Vector3(3, 0, 4));
        Field.Run(0.1f);
        var later = Field.Enemy(new Vector3(-3, 0, 4));
        Field.Run(0.1f);
        Assert.Same(later, soldier.Enemy);

        soldier.PlayerActivator.dontChangeEnemyBeforeKill = true;
        var nearer = Field.Enemy(new Vector3(0, 0, 3));
        Field.Run(0.1f);
        Assert.Same(later, soldier.Enemy);
        later.KillInstant();
        Field.Run(0.1f);
        Assert.Same(nearer, soldier.Enemy);
        var last = Field.Enemy(new Vector3(0, 0, 5));
        nearer.DisableShoot();
        Field.Run(0.1f);
        Assert.Same(last, soldier.Enemy);
        last.Collider!.IsOn = false; // brought away
        Field.Run(0.1f);
        Assert.Same(first, soldier.Enemy);
    }

    [Fact]
    public void WhoLandsAmongEnemiesSeesThem()
    {
        Field.Open();
        var soldier = Field.Soldier();
        var enemy = Field.Enemy(new Vector3(0, 0, 5));
        Field.Run(0.1f);
        soldier.KillInstant();
        Assert.Null(soldier.Enemy);
        Field.Run(2);
        Assert.Null(soldier.Enemy);
        Field.Run(3);
        Assert.Same(enemy, soldier.Enemy);
    }

    [Fact]
    public void AnEnemyForgetsWhoIsBroughtAway()
    {
        Field.Open();
        var soldier = Field.Soldier();
        var enemy = Field.Enemy(new Vector3(0, 0, 5));
        Field.Run(0.1f);
        Assert.Equal([soldier], enemy.VisibleEnemies);
        soldier.Respawn(false); // his collider goes off, which no trigger hears
        Field.Run(0.1f);
        Assert.Empty(enemy.VisibleEnemies);
        Field.Run(3);
        Assert.Equal([soldier], enemy.VisibleEnemies);
    }
}
