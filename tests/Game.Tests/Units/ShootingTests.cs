namespace Game.Tests;

public class ShootingTests
{
    [Theory]
    [InlineData(10, 6, true)]
    [InlineData(15, 6, false)]
    [InlineData(90, 0.4f, true)]
    public void ShotsWaitForTheBarrelToPointAtTheTarget(float degreesOff, float distance, bool fires)
    {
        Field.Open();
        var (soldier, weapon) = Armed(out var enemy, distance);
        soldier.CheckBulletDirectionTransform!.Angles = new Vector3(0, degreesOff, 0);
        soldier.Attack(enemy);
        Assert.Equal(fires, weapon.Shots.Count == 1);
        if (fires)
            return;
        soldier.CheckBulletDirectionTransform.Angles = default;
        soldier.SetBodyRotation(Vector3.UnitZ, false);
        Assert.Equal([enemy], weapon.Shots);
        soldier.SetBodyRotation(Vector3.UnitZ, false);
        Assert.Single(weapon.Shots);
    }

    [Fact]
    public void AShotThatWaitsForgetsTheDead()
    {
        Field.Open();
        var (soldier, weapon) = Armed(out var enemy, 6);
        soldier.CheckBulletDirectionTransform!.Angles = new Vector3(0, 90, 0);
        soldier.Attack(enemy);
        enemy.KillInstant();
        soldier.CheckBulletDirectionTransform.Angles = default;
        soldier.SetBodyRotation(Vector3.UnitZ, false);
        Assert.Empty(weapon.Shots);
        Assert.Null(soldier.CharacterToShoot);
    }

    [Fact]
    public void ARefusedShotStillCountsAsAnAttempt()
    {
        Field.Open();
        var (soldier, weapon) = Armed(out var enemy, 6);
        var (attempts, shots) = (0, 0);
        BasePlayer.OnCharacterShooted += (_, _) => attempts++;
        soldier.OnShoot += (_, _, _, _) => shots++;
        soldier.Attack(enemy);
        weapon.IsEmpty = true;
        soldier.Attack(enemy);
        Assert.Equal((2, 1), (attempts, shots));
    }

    [Fact]
    public void TheRhythmVariesByItsShare()
    {
        Field.Open();
        var soldier = Field.Soldier(author: static unit => unit.fireVariation = 0.25f);
        var delays = Enumerable.Range(0, 200).Select(_ => soldier.RandomizedFireDelay).ToList();
        Assert.InRange(delays.Min(), 0.375f, 0.4f);
        Assert.InRange(delays.Max(), 0.6f, 0.625f);
        soldier.FireRate = 0;
        Assert.Equal(float.MaxValue, soldier.RandomizedFireDelay);
    }

    /// <summary>Between two steps, too: what one shot comes late, the next one comes earlier.</summary>
    [Fact]
    public void AFastGunKeepsItsRate()
    {
        Field.Open();
        var soldier = Field.Soldier(author: static unit => (unit.fireRate, unit.bulletDamage) = (7, 0));
        soldier.SetEnemy(Field.Enemy(new Vector3(0, 0, 6)));
        Field.Run(10);
        Assert.InRange(((Weapon)soldier.BulletController!).Shots.Count, 69, 71);
    }

    private static (BasePlayer Soldier, Weapon Weapon) Armed(out Enemy enemy, float distance)
    {
        var soldier = Field.Soldier();
        enemy = Field.Enemy(new Vector3(0, 0, distance));
        return (soldier, (Weapon)soldier.BulletController!);
    }
}
