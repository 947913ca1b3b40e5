/*
 * Drives the three timers, BackwardTimer, ForwardTimer and TimeSpanTimer, with simulated frames,
 * and with jumps of the clock made by App.WakeUp and QanDateTime.AddTime. Callbacks write into the
 * heard list, so its content shows both how often and in which order they came.
 */
namespace Game.Tests;

public class TimerTests
{
    private readonly List<string> heard = [];

    public TimerTests()
    {
        App.Reset(new AppOptions { Seed = 1, StartDate = new DateTime(2026, 1, 2, 3, 4, 5, DateTimeKind.Local) });
        _ = UpdateController.Instance;
    }

    private static void Run(float seconds)
    {
        // Ten frames to the second, so Run(0.1f) is a single frame.
        for (var i = 0; i < seconds * 10; i++)
            App.Frame(0.1f);
    }

    [Fact]
    public void ACountdownTicksOnceAFrameHoweverItWasStarted()
    {
        var timer = new BackwardTimer();
        timer.Start(3, () => heard.Add("end"));
        Run(1);
        timer.Pause();
        timer.Start(3, () => heard.Add("end"));
        Run(2);
        // The second start begins again at 3, and two seconds leave 1. Ticking twice a frame would
        // have ended it already.
        Assert.Equal(1, timer.Current, 3);
        Run(1.1f);
        Assert.Equal(["end"], heard);

        // A timer that has ended does not come back to life.
        timer.Continue();
        Run(5);
        Assert.Equal(["end"], heard);
    }

    [Fact]
    public void ACountUpEndsAFrameAfterItsTarget()
    {
        var timer = new ForwardTimer();
        // With a target of 0 the first frame ends it, without a step before.
        timer.Start(0, () => heard.Add("end"), _ => heard.Add("step"));
        Run(0.1f);
        Assert.Equal(["end"], heard);
    }

    [Fact]
    public void ASpanReportsEachSecondAndEndsAfterZero()
    {
        new TimeSpanTimer().Start(TimeSpan.FromSeconds(2), () => heard.Add("end"), span => heard.Add($"{span.TotalSeconds}"));
        // The end comes after the report of 0, so more than two seconds are needed.
        Run(4);
        Assert.Equal(["2", "1", "0", "end"], heard);
    }

    [Fact]
    public void ACountdownGoesOnWhileTheMachineSleeps()
    {
        var timer = new BackwardTimer();
        var span = new TimeSpanTimer();
        timer.Start(7200, null);
        span.Start(TimeSpan.FromHours(2), null);
        // An hour asleep takes 3600 of the 7200 seconds.
        App.WakeUp(Clock.Now.ToUniversalTime().AddHours(-1));
        Assert.Equal(3600, timer.Current);
        Assert.Equal(TimeSpan.FromHours(1), span.Current);
        // Three more hours exceed the one that is left; the span stops at zero instead of going
        // negative.
        App.WakeUp(Clock.Now.ToUniversalTime().AddHours(-3));
        Assert.Equal(TimeSpan.Zero, span.Current);
    }

    [Fact]
    public void AChangeOfTheClockMovesTimersAndAResumeWithoutAPauseDoesNot()
    {
        var timer = new BackwardTimer();
        timer.Start(7200, null);
        UpdateController.Instance.Resumed();
        Assert.Equal(7200, timer.Current);
        QanDateTime.AddTime(TimeSpan.FromHours(1));
        Assert.Equal(3600, timer.Current);
        Assert.Equal(new DateTime(2026, 1, 2, 4, 4, 5), QanDateTime.Now);
        // The shifts add up, so an hour forward and an hour back leave 0.
        QanDateTime.AddTime(TimeSpan.FromHours(-1));
        Assert.Equal(0, CommonPrefs.AddedDateTimeSeconds);
    }
}
