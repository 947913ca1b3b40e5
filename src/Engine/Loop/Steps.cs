namespace Engine;

/// <summary>Who is called when. A component is on a list only if it has that step.</summary>
internal static class Steps
{
    /// <summary>Keeps sums of fractions from ending a nap a frame late.</summary>
    private const double Tolerance = 1e-5;

    private static readonly StepList<IPhysicsStep> physics = new(static (component, slot) => component.PhysicsSlot = slot);
    private static readonly StepList<IFrameStep> frame = new(static (component, slot) => component.FrameSlot = slot);
    private static readonly StepList<ILateStep> late = new(static (component, slot) => component.LateSlot = slot);

    /// <summary>Enabled components that have not started yet. There is room for the largest level's.</summary>
    public static List<Component> Starts { get; } = new(4096);

    public static void Add(Component component)
    {
        if (component is IPhysicsStep)
            Enter(physics, component, ref component.PhysicsSlot);
        if (component is IFrameStep)
            Enter(frame, component, ref component.FrameSlot);
        if (component is ILateStep)
            Enter(late, component, ref component.LateSlot);
    }

    public static void Rest(Component component)
    {
        if (component.PhysicsSlot >= 0)
            physics.Switch(component.PhysicsSlot, false);
        if (component.FrameSlot >= 0)
            frame.Switch(component.FrameSlot, false);
        if (component.LateSlot >= 0)
            late.Switch(component.LateSlot, false);
    }

    /// <summary>For parts that mostly have nothing to do: no frame step until <see cref="Rouse"/>, or until it is switched on anew.</summary>
    public static void Doze(Component component) => frame.Switch(component.FrameSlot, false);

    /// <summary>No frame step for so many seconds of game time, or until it is switched on anew.</summary>
    public static void Sleep(Component component, float seconds)
    {
        if (component.FrameSlot >= 0 && component.IsEnabled)
            frame.Sleep(component.FrameSlot, Clock.Seconds + seconds - Tolerance);
    }

    public static void Rouse(Component component)
    {
        if (component.FrameSlot >= 0 && component.IsEnabled)
            frame.Switch(component.FrameSlot, true);
    }

    public static void Remove(Component component)
    {
        Leave(physics, ref component.PhysicsSlot);
        Leave(frame, ref component.FrameSlot);
        Leave(late, ref component.LateSlot);
    }

    /// <summary>Who is made by a start also starts now.</summary>
    public static void RunStarts()
    {
        for (var i = 0; i < Starts.Count; i++)
            Starts[i].StartOnce();
        Starts.Clear();
    }

    public static void RunPhysics() => physics.Run(static component => component.PhysicsStep());

    public static void RunFrame()
    {
        frame.WakeSleepers(Clock.Seconds);
        frame.Run(static component => component.FrameStep());
    }

    public static void RunLate() => late.Run(static component => component.LateStep());

    public static void Tidy()
    {
        physics.Tidy();
        frame.Tidy();
        late.Tidy();
    }

    public static void Clear()
    {
        Starts.Clear();
        physics.Clear();
        frame.Clear();
        late.Clear();
    }

    private static void Enter<T>(StepList<T> list, Component component, ref int slot) where T : class
    {
        if (slot < 0)
            slot = list.Add(component);
        else
            list.Switch(slot, true);
    }

    private static void Leave<T>(StepList<T> list, ref int slot) where T : class
    {
        if (slot >= 0)
            list.Remove(slot);
        slot = -1;
    }
}
