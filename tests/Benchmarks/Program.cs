using System.Globalization;
using Benchmarks;

// Each prints one "name=value" a line.
var benchmarks = new Dictionary<string, Func<IBenchmark>>
{
    ["crowd"] = () => new Crowd(),
    ["start"] = () => new Start(),
};

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args is [Start.OneRun])
{
    Start.RunOnce();
    return 0;
}
if (args is not [var name] || !benchmarks.TryGetValue(name, out var create))
{
    Console.Error.WriteLine($"Name one of these: {string.Join(", ", benchmarks.Keys)}.");
    return 1;
}
foreach (var (figure, value) in create().Measure())
    Console.WriteLine($"{figure}={value:0.####}");
return 0;
