using System.Diagnostics;

namespace Benchmarks;

/// <summary>How many steps a second the physics manages with a crowd. Fails if it did not compute what it should.</summary>
internal sealed class Crowd : IBenchmark
{
    private const int WarmUp = 200, Rounds = 5, Round = 500, CensusEvery = 50;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        // The runtime compiles hot methods again once it has watched them for a while: a crowd that does not count gives it the time.
        CrowdScene.Open();
        for (var step = 0; step < 10_000; step++)
            App.Frame(Clock.PhysicsStep);

        var standing = CrowdScene.Open(steers: false);
        Run(standing);
        foreach (var count in Checked(standing.Counts.Standing))
            yield return count;
        var walking = CrowdScene.Open();
        var rates = Run(walking);
        foreach (var count in Checked(walking.Counts.Walking))
            yield return count;
        yield return ("steps_per_second", rates.Median());
    }

    private static List<double> Run(CrowdScene crowd)
    {
        var rates = new List<double>();
        for (var step = 0; step < WarmUp; step++)
            StepOnce(crowd, step);
        for (var round = 0; round < Rounds; round++)
        {
            var probe = crowd.Probe.Position.X;
            var ticks = 0L;
            for (var step = 0; step < Round; step++)
            {
                if (step % CensusEvery == 0)
                    crowd.TakeCensus();
                ticks += StepOnce(crowd, step);
            }
            rates.Add(Round / Stopwatch.GetElapsedTime(0, ticks).TotalSeconds);
            var way = crowd.Probe.Position.X - probe;
            if (MathF.Abs(way - 10) > 0.01f)
                throw new InvalidOperationException($"The probe came {way} m in a round, not 10: steps are missing.");
        }
        return rates;
    }

    private static long StepOnce(CrowdScene crowd, int step)
    {
        if (step % CensusEvery == CensusEvery - 1)
            crowd.Remember();
        var start = Stopwatch.GetTimestamp();
        App.Frame(Clock.PhysicsStep);
        return Stopwatch.GetTimestamp() - start;
    }

    private static IEnumerable<(string, double)> Checked(IEnumerable<(string Name, double Value, double Least, double Most)> counts)
    {
        foreach (var (name, value, least, most) in counts)
        {
            if (!(value >= least && value <= most))
                throw new InvalidOperationException($"The crowd did other work than it should: {name} is {value}, not {least} to {most}.");
            yield return (name, value);
        }
    }
}
