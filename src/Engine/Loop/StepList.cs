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

    public int Add(Component component)
    {
        if (count == steps.Length)
        {
            Array.Resize(ref steps, count * 2);
            Array.Resize(ref awake, awake.Length * 2);
        }
        steps[count] = (T)(object)component;
        Switch(count, true);
        return count++;
    }

    public void Switch(int slot, bool on) => awake[slot / Word] = awake[slot / Word] & ~(1UL << slot) | (on ? 1UL << slot : 0);

    public void Remove(int slot)
    {
        steps[slot] = null;
        Switch(slot, false);
        gone++;
    }

    /// <summary>Who joins meanwhile waits for the next run. A failing step is logged, and the next one follows.</summary>
    public void Run(Action<T> call)
    {
        var (slot, end) = (NextAwake(0), count);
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
            Switch(slot, false);
            steps[kept] = step;
            Switch(kept, isAwake);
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
        count = gone = 0;
    }
}
