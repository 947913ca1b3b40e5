namespace Engine;

/// <summary>All figures that move, in the order in which they first woke.</summary>
internal static class Animators
{
    private static readonly StepList<Animator> all = new(static (component, slot) => ((Animator)component).Slot = slot);

    static Animators() => App.AtReset(all.Clear);

    public static void Add(Animator animator)
    {
        if (animator.Slot < 0)
            animator.Slot = all.Add(animator);
        else
            all.Switch(animator.Slot, true);
    }

    public static void Rest(Animator animator)
    {
        if (animator.Slot >= 0)
            all.Switch(animator.Slot, false);
    }

    /// <summary>Nothing changes until somebody rouses it.</summary>
    public static void Doze(Animator animator) => all.Switch(animator.Slot, false);

    public static void Rouse(Animator animator)
    {
        if (animator is { Slot: >= 0, IsEnabled: true })
            all.Switch(animator.Slot, true);
    }

    public static void Remove(Animator animator)
    {
        if (animator.Slot >= 0)
            all.Remove(animator.Slot);
        animator.Slot = -1;
    }

    public static void Step()
    {
        all.Run(static animator => animator.Step());
        all.Tidy();
    }
}
