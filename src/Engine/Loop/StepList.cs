namespace Engine;

/// <summary>
/// Components with one kind of step, in the order in which they first started. A resting one keeps its place,
/// so switching costs nothing and the list may change while it runs.
/// </summary>
internal sealed class StepList<T>(Action<Component, int> tellSlot) where T : class
{
    private T?[] steps = new T?[256];
    private bool[] awake = new bool[256];
    private int count, gone;

    public int Add(Component component)
    {
        if (count == steps.Length)
        {
            Array.Resize(ref steps, count * 2);
            Array.Resize(ref awake, count * 2);
        }
        steps[count] = (T)(object)component;
        awake[count] = true;
        return count++;
    }

    public void Switch(int slot, bool on) => awake[slot] = on;

    public void Remove(int slot)
    {
        steps[slot] = null;
        awake[slot] = false;
        gone++;
    }

    /// <summary>Who joins meanwhile waits for the next run. A failing step is logged, and the next one follows.</summary>
    public void Run(Action<T> call)
    {
        var (index, end) = (0, count);
        while (index < end)
        {
            try
            {
                for (; index < end; index++)
                {
                    if (awake[index])
                        call(steps[index]!);
                }
            }
            catch (Exception error)
            {
                Log.Error($"{steps[index]} failed in its {typeof(T).Name.TrimStart('I')}.", error);
                index++;
            }
        }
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
            (steps[kept], awake[kept]) = (step, awake[slot]);
            tellSlot((Component)(object)step, kept++);
        }
        Array.Clear(steps, kept, count - kept);
        Array.Clear(awake, kept, count - kept);
        (count, gone) = (kept, 0);
    }

    public void Clear()
    {
        Array.Clear(steps);
        Array.Clear(awake);
        count = gone = 0;
    }
}
