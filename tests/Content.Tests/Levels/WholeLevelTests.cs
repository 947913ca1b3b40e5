namespace Content.Tests;

/// <summary>Real waves of real enemies against the real base.</summary>
public class WholeLevelTests : FlowTest
{
    [Theory]
    [InlineData(60, "cleared 1, won")]
    [InlineData(0, "lost")]
    public void ALevelIsWonOrLost(float soldiersDamage, string story)
    {
        var news = new List<string>();
        StartLevel();
        WaveController.OnWaveCompleted += number => news.Add($"cleared {number}");
        LevelManager.OnLevelPrepareEnd += isWon => news.Add(isWon ? "won" : "lost");
        foreach (var soldier in PlayerController.Instance.AllCharacters)
            (soldier.MaxHealthPoints, soldier.Damage) = (1e6f, soldiersDamage);
        var waves = Level!.WaveController;
        waves.IsNeedSpawn = true;
        for (var seconds = 0; seconds < 200 && !Level.IsLevelEnded; seconds++)
        {
            if (!waves.IsSpawning)
                waves.ForceStartWave();
            Frames(50);
        }
        Assert.Equal(story, string.Join(", ", news));
    }

    /// <summary>Its last wave only sends the player there.</summary>
    [Fact]
    public void AnAttackLevelIsWonWhenTheFortressFalls()
    {
        StartLevel();
        var waves = Level!.WaveController;
        var wins = 0;
        var fortress = Enemies.Fortress.Create(new Vector3(0, 0, 30), Quaternion.Identity);
        using var ending = new EnemyBaseWinConditionHandler(Level.MainBase, fortress) { OnWin = () => wins++ };
        waves.IsNeedSpawn = true;
        for (var wave = 0; wave < waves.WavesCount; wave++)
        {
            waves.ForceStartWave();
            waves.ForceSkipCurrentWave();
            Frames(2);
        }
        Assert.Equal(0, wins);
        fortress.KillInstant();
        Assert.Equal(1, wins);
    }

    /// <summary>Nobody stays where he does no harm, and nobody lives on unseen.</summary>
    [Fact]
    public void EveryKindReachesTheBaseHarmsItAndCanBeKilled()
    {
        foreach (var kind in typeof(Foes).GetFields())
        {
            StartLevel();
            var waves = Level!.WaveController;
            var home = Level.MainBase;
            var lane = waves.WaveInfos[0].miniWaves[0].pointsForEnemyMove;
            waves.WaveInfos.Clear();
            waves.WaveInfos.Add(new Wave([2 * (Foe)kind.GetValue(null)!]).Build([lane], Level.Node));
            waves.Initialize(home.Node, out _);
            waves.IsNeedSpawn = true;
            PlayerController.Instance.EnableCharacters(false);
            (home.MaxHealthPoints, var isHarmed) = (1e6f, false);
            home.OnTakeDamage += _ => isHarmed = true;
            Frames(1);
            waves.ForceStartWave();
            for (var seconds = 0; seconds < 120 && !isHarmed; seconds++)
                Frames(50);
            Assert.True(isHarmed, $"{kind.Name} do no harm.");
            for (var seconds = 0; seconds < 60 && waves.IsSpawning; seconds++)
            {
                foreach (var unit in Scenes.FindAll<BaseUnit>().Where(static unit => unit is Enemy or DefendEquipmentUnit).ToArray())
                    unit.BulletCollided(null, 2000, false);
                Frames(50);
            }
            Assert.False(waves.IsSpawning, $"A wave of {kind.Name} never ends.");
        }
    }
}
