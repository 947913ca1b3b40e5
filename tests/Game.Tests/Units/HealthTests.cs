namespace Game.Tests;

public class HealthTests
{
    [Fact]
    public void NothingLeftIsStillAlive()
    {
        Field.Open();
        var unit = Field.Soldier();
        unit.Hit(null, 100, false);
        Assert.True(unit.IsAlive);
        unit.Hit(null, 0.5f, false);
        Assert.False(unit.IsAlive);
    }

    [Fact]
    public void RefusedDamageIsAnnouncedButTakesNothing()
    {
        var squad = Field.Open();
        var victim = Field.Soldier();
        var killer = Field.Enemy(new Vector3(0, 0, 5));
        var announced = 0f;
        killer.OnCausedDamage += (_, damage) => announced += damage;

        victim.CanReceiveDamage = false;
        victim.BulletCollided(killer, 10, false);
        victim.CanReceiveDamage = true;
        squad.canReceiveDamage = false;
        victim.BulletCollided(killer, 10, false);
        squad.canReceiveDamage = true;
        squad.CanPlayerReceiveDamage = false;
        victim.BulletCollided(killer, 10, false);
        Assert.Equal((100, 30), (victim.CurrentHealth, announced));

        victim.isDamagable = false;
        victim.BulletCollided(killer, 10, false);
        Assert.Equal(30, announced);
    }

    [Fact]
    public void AnotherMaximumKeepsTheShare()
    {
        Field.Open();
        var unit = Field.Soldier();
        unit.Hit(null, 50, false);
        unit.SetCharacterParameter(CharacterParameterType.Health, 200);
        Assert.Equal((100, 200), (unit.CurrentHealth, unit.MaxHealthPoints));
    }

    [Theory]
    [InlineData(0.02f, 1, 5 / 6f)]
    [InlineData(0.01f, 1, 5 / 6f)]
    [InlineData(0.05f, 1, 5 / 6f)]
    [InlineData(0.02f, 0, float.NaN)]
    public void HealingFollowsTheTimeAndNotThePictures(float frameSeconds, float timeScale, float expected)
    {
        Field.Open();
        var unit = Field.Soldier(author: unit => unit.healthSettings = new HealthSettings { healthPoints = 100, healDelay = 1, healingTime = 4 });
        for (var hit = 0; hit < 3; hit++)
        {
            Field.Run(0.8f, frameSeconds);
            Assert.False(unit.IsHealing);
            unit.Hit(null, 33, false);
        }
        Clock.TimeScale = timeScale;
        var seconds = 0f;
        for (; seconds < 10 && unit.CurrentHealth < 100; seconds += frameSeconds)
            App.Frame(frameSeconds);
        if (timeScale == 0)
            Assert.Equal(1, unit.CurrentHealth);
        else
            Assert.Equal(1 + 4 * expected, seconds, 0.15f);
    }
}
