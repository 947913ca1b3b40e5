namespace Player;

/// <summary>Lets many players of one kind come as far as they can, and tells how each level treated them.</summary>
internal sealed class Careers(PlayOptions options)
{
    private const int WallBefore = 15;

    /// <summary>The program's exit code.</summary>
    public int Play()
    {
        MakeSamples();
        var careers = new List<Career>();
        var (first, last) = options.Seeds > 0 ? (1, options.Seeds) : (options.Seed, options.Seed);
        for (var seed = first; seed <= last; seed++)
        {
            var career = new Career(options, seed);
            career.Play();
            careers.Add(career);
            if (career.Fault is { } fault)
                Console.WriteLine($"seed={seed} {fault}");
        }
        foreach (var offer in careers.SelectMany(static career => career.Offers).GroupBy(static offer => offer.Key, static offer => offer.Value))
            Console.WriteLine($"{offer.Key}={offer.Sum() / (double)careers.Count:0.0}");
        var faults = careers.Count(static career => career.Fault is not null);
        var passed = options.Temper.IsIdle ? careers.Count(MeetsWall) : JudgeLevels(careers);
        var failed = (options.Temper.IsIdle ? careers.Count : options.Levels) - passed + faults;
        Console.WriteLine($"{passed} passed, {failed} failed");
        return failed == 0 && passed > 0 ? 0 : 1;
    }

    /// <summary>
    /// Each template that is used makes one sleeping copy for good. Here all come first, so that only what a career keeps can add to the memory.
    /// </summary>
    private static void MakeSamples()
    {
        foreach (var template in Assets.All<ITemplate>())
        {
            if (template is not ITemplate<Level>)
                _ = template.Sample;
        }
    }

    private static bool MeetsWall(Career career) => career.Chapters is [.., { IsWon: false, Level: < WallBefore }];

    /// <summary>How many levels were won in time by enough players. Whoever never came to a level has not won it.</summary>
    private int JudgeLevels(List<Career> careers)
    {
        var passed = 0;
        Console.WriteLine("level  first within3  base minutes  soldiers towers power rank money  lost in each wave");
        for (var level = 1; level <= options.Levels; level++)
        {
            var chapters = careers.SelectMany(static career => career.Chapters).Where(chapter => chapter.Level == level && chapter.IsWon).ToList();
            var atOnce = Share(chapter => chapter.Tries == 1);
            var inTime = Share(static chapter => chapter.Tries <= Career.FairTries);
            if (inTime >= options.Temper.Needed)
                passed++;
            Console.WriteLine($"{level,5} {atOnce,6:0%} {inTime,7:0%} {Mean(static chapter => chapter.Base),5:0%} "
                + $"{Mean(static chapter => chapter.Seconds / 60),7:0.0} "
                + $"{Mean(static chapter => chapter.Soldiers),4:0.0} x {Mean(static chapter => chapter.SoldierLevel):0.0} "
                + $"{Mean(static chapter => chapter.TowerLevel),6:0.0} "
                + $"{Mean(static chapter => chapter.Power),5:0%} {Mean(static chapter => chapter.Rank),4:0.0} {Mean(static chapter => chapter.Money),5:0}  "
                + string.Join(' ', Enumerable.Range(0, chapters.Select(static chapter => chapter.Waves.Length).DefaultIfEmpty().Max())
                    .Select(wave => $"{Mean(chapter => chapter.Waves.ElementAtOrDefault(wave)):0%}")));

            double Share(Func<Chapter, bool> isMeant) => chapters.Count(isMeant) / (double)careers.Count;

            double Mean(Func<Chapter, double> value) => chapters.Select(value).DefaultIfEmpty().Average();
        }
        return passed;
    }
}
