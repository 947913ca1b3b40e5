namespace Game.Tests;

public class WaveTests
{
    private const string FromTheFirst =
        "start 0, timer 7, dead 0.5, dead 1, cleared 1 after -1, start 1 with boss, timer 7, boss, dead 1, cleared 2 after 0, start 2, dead 1, all";

    private readonly List<string> news = [];

    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.1f)]
    public void EachUnitWaitsForTheOneBefore(float frame)
    {
        var formation = Column.Entry(2);
        formation.spawnPreset = new SpawnPreset { spawnPresetInfos = [new(9), new(0.5f), new(0.5f)] };
        var waves = Column.Prepare(Column.Wave(formation, Column.Entry(0), Column.Entry(1)));
        var start = Clock.Seconds;
        WaveController.OnBaseUnitCreated += _ => news.Add($"{Math.Round(Clock.Seconds - start, 1)}");
        waves.ForceStartWave();
        Field.Run(5, frame);
        Assert.Equal("2 2.5 3 3 4", string.Join(" ", news));
        Assert.Null(waves.CurrentWaveInfoToSpawn);
    }

    [Fact]
    public void OneLongFrameBringsAllWhoAreDue()
    {
        var waves = Column.Prepare(Column.Wave([.. Enumerable.Range(0, 5).Select(static _ => Column.Entry(0.03f))]));
        waves.ForceStartWave();
        App.Frame(0.1f);
        Assert.Equal(3, waves.SpawnedInWaveUnits.Count);
    }

    [Theory]
    [InlineData(0, FromTheFirst)]
    [InlineData(1, "start 1 with boss, timer 7, boss, dead 1, cleared 2 after -1, start 2, dead 1, all")]
    [InlineData(3, "all")]
    [InlineData(-5, FromTheFirst)]
    public void ALevelTellsItsWavesInOrder(int saved, string story)
    {
        Field.Open();
        LevelManager.CurrentLevelSavedInfo = new LevelSavedInfo { waveIndex = saved };
        WaveController? waves = null;
        WaveController.OnWaveStartSpawn += (hasBoss, index) => news.Add($"start {index}{(hasBoss ? " with boss" : "")}");
        WaveController.OnTimeToSpawnWaveChanged += (_, delay) => news.Add($"timer {delay}");
        WaveController.OnBossSpawned += _ => news.Add("boss");
        WaveController.OnWaveProgressChanged += share => news.Add($"dead {share}");
        WaveController.OnWaveCompleted += number => news.Add($"cleared {number} after {waves!.PreviousWaveIndex}");
        WaveController.OnAllWavesCompleted += () => news.Add("all");
        waves = Column.Place(Column.Wave(Column.Entry(), Column.Entry()), Column.Wave(Column.Entry(0, Column.Boss)), Column.Wave(Column.Entry()));
        waves.WaveInfos.ForEach(static wave => wave.delayToShowTimer = 7);
        for (var i = 0; i < 5; i++)
        {
            waves.ForceStartWave();
            waves.ForceStartWave(); // pressed twice
            Field.Run(0.1f);
            Column.KillAll(waves);
            Field.Run(0.1f);
        }
        Assert.Equal(story, string.Join(", ", news));
    }

    /// <summary>So does the first level's guide, until a tower has been bought.</summary>
    [Fact]
    public void WhoeverHearsOfTheEndMayHoldTheNextWaveBack()
    {
        var waves = Column.Prepare(Column.Wave(Column.Entry()), Column.Wave(Column.Entry()));
        WaveController.OnWaveCompleted += number =>
        {
            news.Add($"{number}");
            waves.IsNeedSpawn = false;
        };
        waves.ForceStartWave();
        Field.Run(0.1f);
        Column.KillAll(waves);
        Field.Run(1);
        Assert.True(waves.IsSpawning);
        waves.IsNeedSpawn = true;
        Field.Run(0.1f);
        Assert.Equal((false, "1"), (waves.IsSpawning, string.Join(" ", news)));
        waves.ForceStartWave();
        Field.Run(0.1f);
        Assert.Single(waves.SpawnedInWaveUnits);
    }

    /// <summary>Nobody who cannot be reached keeps the player from winning.</summary>
    [Fact]
    public void AWaveEndsThoughItsUnitsAreGoneOrLost()
    {
        var waves = Column.Prepare(Column.Wave(Column.Entry(), Column.Entry(), Column.Entry()));
        WaveController.OnAllWavesCompleted += () => news.Add("all");
        waves.ForceStartWave();
        Field.Run(0.1f);
        waves.SpawnedInWaveUnits[0].Node.Destroy();
        waves.SpawnedInWaveUnits[1].TeleportToPostion(new Vector3(0, -500, 0));
        waves.SpawnedInWaveUnits[2].TeleportToPostion(new Vector3(500, 0, 0));
        Field.Run(0.2f);
        Assert.Equal(["all"], news);
    }

    [Fact]
    public void AReleasedUnitBelongsToTheWave()
    {
        var waves = Column.Prepare(Column.Wave(Column.Entry()));
        waves.ForceStartWave();
        Field.Run(0.1f);
        var released = Field.Enemy(new Vector3(0, 0, 9));
        waves.AddUnitToWave(released);
        Assert.Same(released, waves.FindClosestEnemyToPoint(default));
        waves.SpawnedInWaveUnits[0].KillInstant();
        Field.Run(0.1f);
        Assert.True(waves.IsSpawning);
        released.KillInstant();
        Field.Run(0.1f);
        Assert.False(waves.IsSpawning);
    }

    [Fact]
    public void AWaveThatCannotEndIsRefusedBeforeItsLevelBegins()
    {
        var soldier = new Template<BaseUnit>("Soldiers/Lost", static () => new Node { Components = { new BasePlayer() } });
        var emptyPlane = new Template<LandingPlaneUnit>("Enemies/EmptyPlane", static () => new Node { Components = { new LandingPlaneUnit() } });
        var nobody = Column.Entry();
        nobody.spawnPreset = new SpawnPreset { spawnPresetInfos = [] };
        var hidden = Column.Wave(Column.Entry());
        hidden.miniWaves[0].pointsForEnemyMove.Clear();
        foreach (var (wave, complaint) in ((WaveInfo, string)[])
        [
            (Column.Wave(), "Wave 2 of Level has no units."),
            (Column.Wave(Column.Entry(0, soldier)), "Wave 2 of Level has a Lost, and a BasePlayer cannot come in waves."),
            (Column.Wave(Column.Entry(0, emptyPlane)), "Wave 2 of Level has a EmptyPlane that drops nobody."),
            (Column.Wave(nobody), "Wave 2 of Level has an empty formation of Walker."),
            (hidden, "Wave 2 of Level has a column without pointsForEnemyMove, so that nobody can say from where it comes."),
        ])
        {
            Assert.Equal(complaint, Assert.Throws<InvalidOperationException>(() => Column.Prepare(Column.Wave(Column.Entry()), wave)).Message);
        }
    }
}
