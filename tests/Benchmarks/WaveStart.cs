using System.Diagnostics;

namespace Benchmarks;

/// <summary>A full wave of many kinds comes on three lanes at once: what its most expensive frame costs, and how long a level waits for its pools.</summary>
internal sealed class WaveStart : IBenchmark
{
    private const int Rounds = 9;
    private const float Seconds = 40;

    public IEnumerable<(string, double)> Measure()
    {
        AllContent.Register();
        yield return ("first_worst_frame_ms", Play().Worst); // the game has only just started, and much runs for the first time
        var rounds = Enumerable.Range(0, Rounds).Select(static _ => Play()).ToArray();
        yield return ("worst_frame_ms", rounds.Select(static round => round.Worst).Median());
        yield return ("all_frames_ms", rounds.Select(static round => round.All).Median());
        yield return ("warm_up_ms", rounds.Select(static round => round.WarmUp).Median());
        yield return ("units", rounds[0].Units);
    }

    private static (double Worst, double All, double WarmUp, int Units) Play()
    {
        App.Reset(new AppOptions { Seed = 1 });
        Scenes.Active.Add(new Node { Layer = Layer.Ground, Components = { new BoxCollider(200, 2, 200) { Centre = new Vector3(0, -1, 0) } } });
        Scenes.Active.Add(new Node { Components = { new PlayerController { canReceiveDamage = true } } });
        var home = Put(default);
        var lanes = Enumerable.Range(-1, 3)
            .Select(lane => new List<Node> { Put(new Vector3(lane * 9, 0, 50)), Put(new Vector3(lane * 4, 0, 20)), home }).ToArray();
        var wave = new Wave(
            [14 * Foes.Riflemen, 6 * Foes.Shotgunners, 2 * Foes.Tanks],
            [14 * Foes.Riflemen, 4 * Foes.Miners, 2 * Foes.Cars, 1 * Foes.Medics],
            [12 * Foes.Riflemen, 5 * Foes.Kamikazes, 5 * Foes.Drones, 1 * Foes.BossTanks]);
        var controller = new WaveController { IsOn = false, waveInfos = { wave.Build(lanes, home) } };
        home.Components.Add(controller);
        var start = Stopwatch.GetTimestamp();
        controller.Initialize(home, out _);
        var warmUp = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        controller.ForceStartWave();
        var (worst, all) = (0.0, 0.0);
        for (var time = 0f; time < Seconds; time += Clock.PhysicsStep)
        {
            App.Frame(Clock.PhysicsStep);
            start = Stopwatch.GetTimestamp();
            ((IFrameStep)controller).FrameStep();
            var spent = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            worst = Math.Max(worst, spent);
            all = all + spent;
        }
        return (worst, all, warmUp, controller.SpawnedInWaveUnits.Count);
    }

    private static Node Put(Vector3 place)
    {
        var node = new Node { LocalPosition = place };
        Scenes.Active.Add(node);
        return node;
    }
}
