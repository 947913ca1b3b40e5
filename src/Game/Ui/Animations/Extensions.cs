namespace Game;

/// <summary>Shows and hides several animations as one.</summary>
public static class Extensions
{
    /// <summary>Whoever takes longest calls back. One that does not take part in showing never does.</summary>
    public static void Show(this IReadOnlyList<BaseAnimation> animations, bool isImmediately = false, Action? callback = null)
    {
        if (animations.Count == 0)
        {
            callback?.Invoke();
            return;
        }
        var longest = animations[0].ShowTime;
        var slowest = 0;
        for (var i = 1; i < animations.Count; i++)
        {
            if (animations[i].ShowTime is var time && time > longest)
                (longest, slowest) = (time, i);
        }
        for (var i = 0; i < animations.Count; i++)
            animations[i].Show(isImmediately, i == slowest ? callback : null);
    }

    /// <summary>Whoever takes longest calls back. Returns how many seconds that is.</summary>
    public static float Hide(this IReadOnlyList<BaseAnimation> animations, bool isImmediately = false, Action? callback = null)
    {
        if (animations.Count == 0)
        {
            callback?.Invoke();
            return 0;
        }
        var (longest, slowest) = (0f, 0);
        for (var i = 0; i < animations.Count && !isImmediately; i++)
        {
            if (animations[i].HideTime is var time && time > longest)
                (longest, slowest) = (time, i);
        }
        for (var i = 0; i < animations.Count; i++)
            animations[i].Hide(isImmediately, i == slowest ? callback : null);
        return longest;
    }

    /// <summary>Shows all, and hides each when it is shown.</summary>
    public static void Play(this IReadOnlyList<BaseAnimation> animations)
    {
        foreach (var animation in animations)
            animation.Play();
    }
}
