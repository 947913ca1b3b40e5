using System.Diagnostics;

namespace Engine;

/// <summary>Ticks of the clock that each part of a step took.</summary>
internal readonly record struct Timings(long Drive, long FindPairs, long MeetPairs, long Solve, long Settle, long Feel)
{
    public static double Microseconds(long ticks) => ticks * 1e6 / Stopwatch.Frequency;

    public static Timings operator +(Timings one, Timings other) => new(
        one.Drive + other.Drive, one.FindPairs + other.FindPairs, one.MeetPairs + other.MeetPairs,
        one.Solve + other.Solve, one.Settle + other.Settle, one.Feel + other.Feel);
}
