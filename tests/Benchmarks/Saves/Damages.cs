/*
 * Tests how a start copes with broken save files. SaveTwice fills one folder with good saves and
 * returns the balances that count as valid; then each round copies that folder, harms one or two
 * files of the copy and starts the game on it. A start fails if it throws or finds any other
 * balance. Failures are written to the error output and counted, so one bad start doesn't end the
 * run.
 */
using Game.Tests;

namespace Benchmarks;

/// <summary>Damages the saved game in a thousand ways. Every time it must start, with what was saved last, with what was saved before that, or anew.</summary>
internal sealed class Damages : IBenchmark
{
    private const int Ways = 1000;

    /// <summary>
    /// The first folder is written once and then only read; the second is the copy that gets
    /// damaged and started from.
    /// </summary>
    private readonly string good = Directory.CreateTempSubdirectory().FullName, folder = Directory.CreateTempSubdirectory().FullName;

    public IEnumerable<(string Name, double Value)> Measure()
    {
        AllContent.Register();
        var states = SaveTwice();
        var (failed, anew) = (0, 0);
        for (var way = 0; way < Ways; way++)
        {
            Restore();
            // The number of the round is the seed, so a reported damage can be repeated by itself.
            var what = Damage(new Random(way));
            var money = Start(out var fault);
            if (fault is not null || !states.Contains(money))
            {
                Console.Error.WriteLine($"{what}: {fault ?? $"there is {money} money."}");
                failed++;
            }
            // No money counts as a new beginning, which is a valid outcome and is only reported.
            if (money == 0)
                anew++;
        }
        Directory.Delete(good, recursive: true);
        Directory.Delete(folder, recursive: true);
        yield return ("ways_of_damage", Ways);
        yield return ("failed_starts", failed);
        yield return ("starts_anew", anew);
    }

    /// <summary>The balances that a start may find: the last one, the one before, none.</summary>
    private int[] SaveTwice()
    {
        var dice = new Random(1);
        App.Reset(new AppOptions { Seed = 1, Store = new Store(good) });
        // Ends up as 0, 1000 and 1001. The balances differ, so the money found tells which save a
        // start has used.
        var states = new List<int> { 0 };
        for (var save = 0; save < 2; save++)
        {
            for (var frame = 0; frame < 500; frame++)
                Spree.Play(dice);
            // Set after the spree, whose purchases would otherwise leave a balance that isn't
            // known beforehand.
            SaveManager.SetCurrency(CurrencyType.Money, 1000 + save);
            states.Add(1000 + save);
            App.Pause();
            App.Resume();
        }
        return [.. states];
    }

    private void Restore()
    {
        // Emptying the folder first also removes files that the last start added, which copying
        // over them would leave behind.
        foreach (var file in Directory.GetFiles(folder))
            File.Delete(file);
        foreach (var file in Directory.GetFiles(good))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    private string Damage(Random dice)
    {
        // The order in which files are listed isn't guaranteed; sorting them lets the same seed
        // hit the same file.
        var files = Directory.GetFiles(folder).Order().ToArray();
        var file = files[dice.Next(files.Length)];
        var bytes = File.ReadAllBytes(file);
        var place = dice.Next(bytes.Length);
        switch (dice.Next(6))
        {
            case 0:
                File.WriteAllBytes(file, bytes[..place]);
                return $"{file} was cut at {place}";
            case 1:
                // Exclusive or with a single set bit, 1 to 128, changes just that bit of the byte.
                bytes[place] ^= (byte)(1 << dice.Next(8));
                File.WriteAllBytes(file, bytes);
                return $"a bit of {file} was flipped at {place}";
            case 2:
                File.WriteAllBytes(file, []);
                return $"{file} was emptied";
            case 3:
                dice.NextBytes(bytes.AsSpan(place));
                File.WriteAllBytes(file, bytes);
                return $"{file} holds rubbish from {place} on";
            case 4:
                File.Delete(file);
                return $"{file} was deleted";
            default:
                var other = files[dice.Next(files.Length)];
                // Both contents are in memory before either file is written, so neither is lost in
                // the exchange.
                var others = File.ReadAllBytes(other);
                File.WriteAllBytes(other, bytes);
                File.WriteAllBytes(file, others);
                return $"{file} and {other} changed places";
        }
    }

    /// <summary>The money that a start finds.</summary>
    private int Start(out string? fault)
    {
        fault = null;
        try
        {
            App.Reset(new AppOptions { Seed = 1, Store = new Store(folder) });
            App.Frame(Clock.PhysicsStep);
            // Reading the properties runs their getters, so a value that can't be read counts as a
            // fault even if the first frame went well.
            foreach (var property in typeof(SaveManager).GetProperties())
                property.GetValue(null);
        }
        catch (Exception error)
        {
            // Reflection wraps what a getter throws; the base exception holds the real message.
            fault = error.GetBaseException().Message;
        }
        return SaveManager.GetCurrency(CurrencyType.Money);
    }
}
