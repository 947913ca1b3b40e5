/*
 * Holds tween cores in an array and steps each one in a run. A core knows its index as Slot, so
 * removal writes a null gap there instead of shifting the others, and loops stay valid while the
 * cores they call leave. Tidy closes the gaps later and renumbers the slots, so it must not run
 * inside one of these loops.
 */
namespace Engine;

/// <summary>Tweens in the order of their making. The list may change while it runs; who joins meanwhile waits for the next run.</summary>
internal sealed class TweenList(bool isRunning)
{
    private const int FewGaps = 32;

    private TweenCore?[] cores = new TweenCore?[256];
    private int count, gaps;

    public bool IsRunning => isRunning;
    public int Count => count - gaps;

    /// <summary>Who is on another list leaves it.</summary>
    public void Add(TweenCore core)
    {
        // A core already on this list gives up its slot too, and joins again at the end with a new
        // Since.
        core.List?.Remove(core);
        if (count == cores.Length)
            Array.Resize(ref cores, count * 2);
        cores[count] = core;
        core.List = this;
        core.Slot = count++;
        core.Since = Clock.FrameNumber;
    }

    public void Remove(TweenCore core)
    {
        cores[core.Slot] = null;
        core.List = null;
        gaps++;
    }

    /// <summary>Who joined in the frame named has seen no time pass yet.</summary>
    public void Step(float gameSeconds, float realSeconds, long thisFrame = -1)
    {
        var end = count;
        for (var i = 0; i < end; i++)
        {
            if (cores[i] is not { } core)
                continue;
            // Unpaused takes real time only while game time moves: at 0 game seconds it gets 0 and
            // is not stepped.
            var seconds = core.Clock == TweenClock.Real || (core.Clock == TweenClock.Unpaused && gameSeconds > 0) ? realSeconds : gameSeconds;
            // A core that joined in thisFrame is still stepped, by 0 seconds, so that one without
            // delay begins at once.
            if (core.IsOrphan)
                core.Kill();
            else if (seconds > 0)
                Step(core, core.Since == thisFrame ? 0 : seconds);
        }
        Tidy();
    }

    /// <summary>Each that carries the key.</summary>
    public void ForEach(object key, Action<TweenCore> action)
    {
        var text = key as string;
        var end = count;
        for (var i = 0; i < end; i++)
        {
            if (cores[i] is { } core && core.Answers(key, text))
                action(core);
        }
    }

    public bool Any(object key)
    {
        var text = key as string;
        for (var i = 0; i < count; i++)
        {
            // Orphans do not count here, though ForEach still passes them on.
            if (cores[i] is { IsOrphan: false } core && core.Answers(key, text))
                return true;
        }
        return false;
    }

    public void KillAllBut(object? id)
    {
        var text = id as string;
        for (var i = 0; i < count; i++)
        {
            if (cores[i] is { } core && (id is null || !core.Answers(id, text)))
                core.Kill();
        }
    }

    public void KillOrphans()
    {
        for (var i = 0; i < count; i++)
        {
            if (cores[i] is { IsOrphan: true } core)
                core.Kill();
        }
    }

    /// <summary>Closes the gaps, between two runs.</summary>
    public void Tidy()
    {
        // Waits for 32 gaps and a quarter of count: at count 200, 40 gaps stay and 50 are closed.
        if (gaps < FewGaps || gaps < count / 4)
            return;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            if (cores[i] is not { } core)
                continue;
            cores[kept] = core;
            core.Slot = kept++;
        }
        Array.Clear(cores, kept, count - kept);
        count = kept;
        gaps = 0;
    }

    private static void Step(TweenCore core, float seconds)
    {
        var life = core.Life;
        try
        {
            core.Step(seconds);
        }
        catch (Exception error)
        {
            Log.Error($"{core} failed and was ended.", error);
            // A callback may have killed it before the failure; Life has then moved on, and
            // another Kill would retire it twice.
            if (core.Life == life)
                core.Kill();
        }
    }
}
