namespace Engine;

/// <summary>The touches of this frame. The window reports them between two frames; tests may, too.</summary>
public static class Touches
{
    private static readonly List<Touch> all = [];

    static Touches() => App.AtReset(Clear);

    /// <summary>Oldest first.</summary>
    public static IReadOnlyList<Touch> All => all;

    /// <summary>Somebody has pressed, wherever it was.</summary>
    public static bool HasNew => all.Exists(static touch => touch.IsNew);

    /// <summary>Where the mouse is, pressed or not. Null while there is none over the window.</summary>
    public static Vector2? Mouse { get; private set; }

    /// <summary>Notches that the wheel turned since the last frame; x to the right, y away from the player.</summary>
    public static Vector2 Wheel { get; private set; }

    public static void Press(int id, Vector2 position)
    {
        if (Held(id) is { } lost)
            lost.IsOver = true;
        all.Add(new Touch(id, position));
        Follow(id, position);
    }

    /// <summary>The mouse also moves without a press.</summary>
    public static void Move(int id, Vector2 position)
    {
        if (Held(id) is { } touch)
            touch.Position = position;
        Follow(id, position);
    }

    public static void Release(int id, Vector2 position)
    {
        if (Held(id) is not { } touch)
            return;
        touch.Position = position;
        touch.IsOver = true;
    }

    /// <summary>The window can no longer tell where it goes.</summary>
    public static void Lose(int id)
    {
        if (Held(id) is { } touch)
            touch.IsOver = touch.IsLost = true;
    }

    public static void LoseAll()
    {
        foreach (var touch in all)
        {
            if (!touch.IsOver)
                touch.IsOver = touch.IsLost = true;
        }
    }

    /// <summary>It left the window.</summary>
    public static void LoseMouse() => Mouse = null;

    public static void Turn(Vector2 notches) => Wheel += notches;

    internal static void EndFrame()
    {
        for (var i = all.Count - 1; i >= 0; i--)
        {
            if (all[i].IsOver)
                all.RemoveAt(i);
            else
                all[i].IsNew = false;
        }
        Wheel = default;
    }

    private static Touch? Held(int id)
    {
        foreach (var touch in all)
        {
            if (touch.Id == id && !touch.IsOver)
                return touch;
        }
        return null;
    }

    private static void Follow(int id, Vector2 position)
    {
        if (id == 0)
            Mouse = position;
    }

    private static void Clear()
    {
        all.Clear();
        Mouse = null;
        Wheel = default;
    }
}
