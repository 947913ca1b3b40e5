using System.Diagnostics;
using System.Globalization;

namespace Benchmarks;

/// <summary>Runs of this program in processes of their own, where nothing has been loaded or compiled yet.</summary>
internal static class Processes
{
    public static Process Start(params string[] words) =>
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, words) { RedirectStandardOutput = true })!;

    /// <summary>Of all that a run prints, the numbers.</summary>
    public static double[] Run(params string[] command)
    {
        using var process = Start(command);
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException("The game did not start.");
        var words = output.Split('\n');
        var numbers = words.Select(static word => double.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : double.NaN);
        return [.. numbers.Where(double.IsFinite)];
    }
}
