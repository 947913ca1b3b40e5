namespace Engine;

/// <summary>
/// Components with one kind of step, in the order in which they first started. A resting one keeps its place,
/// so switching costs nothing and the list may change while it runs.
/// </summary>
internal sealed class StepList<T>(Action<Component, int> tellSlot) where T : class
{
    private const int Word = 64;

    private T?[] steps = new T?[4 * Word];
    /// <summary>A bit for each slot: most of a battle's parts rest, and are passed by without a look.</summary>
    private ulong[] awake = new ulong[4];
    private int count, gone;

    /// <summary>Who sleeps for a while, close together: they are passed by, too, until their time has come.</summary>
    private Nap[] naps = new Nap[Word];
    private int napCount;
    /// <summary>For each slot its place among the naps, or −1.</summary>
    private int[] napOf = new int[4 * Word];

    private record struct Nap(int Slot, double Until);

    public int Add(Component component)
    {
        if (count == steps.Length)
        {
            Array.Resize(ref steps, count * 2);
            Array.Resize(ref awake, awake.Length * 2);
            Array.Resize(ref napOf, count * 2);
        }
        steps[count] = (T)(object)component;
        napOf[count] = -1;
        Switch(count, true);
        return count++;
    }

    public void Switch(int slot, bool on)
    {
        if (napOf[slot] >= 0)
            EndNap(napOf[slot]);
        awake[slot / Word] = awake[slot / Word] & ~(1UL << slot) | (on ? 1UL << slot : 0);
    }

    /// <summary>No step until then, or until it is switched.</summary>
    public void Sleep(int slot, double until)
    {
        Switch(slot, false);
        if (napCount == naps.Length)
            Array.Resize(ref naps, napCount * 2);
        napOf[slot] = napCount;
        naps[napCount++] = new Nap(slot, until);
    }

    public void WakeSleepers(double now)
    {
        for (var nap = napCount - 1; nap >= 0; nap--)
        {
            if (naps[nap].Until <= now)
                Switch(naps[nap].Slot, true);
        }
    }

    /// <summary>The last one takes its place.</summary>
    private void EndNap(int nap)
    {
        napOf[naps[nap].Slot] = -1;
        naps[nap] = naps[--napCount];
        if (nap < napCount)
            napOf[naps[nap].Slot] = nap;
    }

    public void Remove(int slot)
    {
        steps[slot] = null;
        Switch(slot, false);
        gone++;
    }

    /// <summary>Who joins meanwhile waits for the next run. A failing step is logged, and the next one follows.</summary>
    public void Run(Action<T> call)
    {
        var slot = NextAwake(0);
        var end = count;
        while (slot < end)
        {
            try
            {
                for (; slot < end; slot = NextAwake(slot + 1))
                    call(steps[slot]!);
            }
            catch (Exception error)
            {
                Log.Error($"{steps[slot]} failed in its {typeof(T).Name.TrimStart('I')}.", error);
                slot = NextAwake(slot + 1);
            }
        }
    }

    /// <summary>This one or the next behind it, as things are now; beyond the end when all others rest.</summary>
    private int NextAwake(int slot)
    {
        for (var word = slot / Word; word < awake.Length; slot = ++word * Word)
        {
            var bits = awake[word] >> slot; // counts from the slot's own bit
            if (bits != 0)
                return slot + BitOperations.TrailingZeroCount(bits);
        }
        return slot;
    }

    /// <summary>Closes the gaps of destroyed components, between two frames.</summary>
    public void Tidy()
    {
        if (gone < 64 || gone < count / 4)
            return;
        var kept = 0;
        for (var slot = 0; slot < count; slot++)
        {
            if (steps[slot] is not { } step)
                continue;
            var isAwake = (awake[slot / Word] >> slot & 1) != 0;
            double? sleepsUntil = napOf[slot] >= 0 ? naps[napOf[slot]].Until : null;
            Switch(slot, false);
            steps[kept] = step;
            Switch(kept, isAwake);
            if (sleepsUntil is { } until)
                Sleep(kept, until);
            tellSlot((Component)(object)step, kept++);
        }
        Array.Clear(steps, kept, count - kept);
        count = kept;
        gone = 0;
    }

    public void Clear()
    {
        Array.Clear(steps);
        Array.Clear(awake);
        count = gone = napCount = 0;
    }
}
