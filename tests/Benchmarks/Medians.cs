/*
 * Gives the benchmarks a middle value that a few slow runs hardly shift.
 */
namespace Benchmarks;

internal static class Medians
{
    public static double Median(this IEnumerable<double> values)
    {
        var sorted = values.Order().ToArray();
        // An odd count reads the same middle twice; four values average the second and third.
        return (sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2;
    }
}
