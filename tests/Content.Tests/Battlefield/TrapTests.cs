namespace Content.Tests;

/// <summary>Traps on a road, on which enemies come who have three times their first health, as in the ninth level.</summary>
public class TrapTests
{
    private const float Health = 3;

    private static readonly float[] sides = [0, -0.8f, 0.8f, -0.4f, 0.4f];

    private readonly List<Enemy> column = [];
    private int kills;
    private float harm;

    /// <summary>They cost the same.</summary>
    [Fact]
    public void EachTrapDoesAsMuchToAColumnAsTheWire()
    {
        var least = 0f;
        foreach (var trap in (ReadOnlySpan<ITemplate>)[Traps.Wire, Traps.Web, Traps.Tripwire, Traps.MineField, Traps.BombTrigger])
        {
            Lay(trap);
            Send(20);
            Assert.True(harm > least, $"{trap.Name} has taken {harm}, and killed {kills}");
            if (trap == Traps.Wire)
                least = 0.6f * harm;
        }
    }

    /// <summary>They are meant for groups.</summary>
    [Fact]
    public void WhoeverRunsAheadAloneSpendsNeitherWebNorTripwire()
    {
        foreach (var trap in (ReadOnlySpan<ITemplate>)[Traps.Web, Traps.Tripwire])
        {
            Lay(trap);
            Send(1);
            SquadField.Run(6);
            Assert.Equal((trap.Name, 0), (trap.Name, kills));
            Send(8);
            Assert.InRange(kills, 3, 8);
        }
    }

    private void Lay(ITemplate template)
    {
        Road.Open();
        EnemyDifficultyCoefficientController.SetupCoefficients(new LevelRemoteInfo { regularEnemyStatsCoefficient = new() { healthCoefficient = Health } });
        (kills, harm) = (0, 0);
        var trap = template.Build();
        trap.LocalPosition = new Vector3(0, 0, 16);
        Scenes.Active.Add(trap);
        trap.Get<BaseObstacle>()?.StartWork();
        trap.Get<MineField>()?.CreateMines();
    }

    /// <summary>In single file, as riflemen do.</summary>
    private void Send(int count)
    {
        column.Clear();
        for (var i = 0; i < count; i++)
        {
            var enemy = Road.Send(Foes.Riflemen.Template, sides[i % sides.Length]);
            enemy.OnKill += () => (kills, harm) = (kills + 1, harm + enemy.MaxHealthPoints);
            column.Add(enemy);
            SquadField.Run(Foes.Riflemen.Gap);
        }
        SquadField.Run(8);
        harm += column.Distinct().Sum(static enemy => enemy.IsAlive ? enemy.MaxHealthPoints - enemy.CurrentHealth : 0); // the dead come again
    }
}
