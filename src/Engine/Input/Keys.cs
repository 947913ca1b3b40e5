namespace Engine;

/// <summary>The keyboard in this frame. The window reports it between two frames; tests may, too.</summary>
public static class Keys
{
    private static readonly bool[] held = new bool[Enum.GetValues<Key>().Length];
    private static readonly bool[] pressed = new bool[held.Length];
    private static readonly List<Stroke> strokes = [];

    static Keys() => App.AtReset(Clear);

    /// <summary>Set by whoever wants letters among the <see cref="Strokes"/>, as long as he does.</summary>
    public static bool TakesText { get; set; }

    public static bool IsHeld(Key key) => held[(int)key];

    /// <summary>It went down since the last frame, even if it is up again.</summary>
    public static bool WasPressed(Key key) => pressed[(int)key];

    /// <summary>All that happened since the last frame, in its order, for whoever writes: keys that went down or repeat themselves, and letters.</summary>
    public static IReadOnlyList<Stroke> Strokes => strokes;

    public static void Set(Key key, bool isHeld)
    {
        if (isHeld && !held[(int)key])
        {
            pressed[(int)key] = true;
            Add(key, "");
        }
        held[(int)key] = isHeld;
    }

    /// <summary>It is held so long that the player's system counts it once more.</summary>
    public static void Repeat(Key key)
    {
        if (held[(int)key])
            Add(key, "");
    }

    /// <summary>Letters as the player's own keyboard has them.</summary>
    public static void Type(string text) => Add(null, text);

    public static void ReleaseAll() => Array.Clear(held);

    internal static void EndFrame()
    {
        Array.Clear(pressed);
        strokes.Clear();
    }

    private static void Add(Key? key, string text) => strokes.Add(new Stroke(
        key, text, held[(int)Key.LeftShift] || held[(int)Key.RightShift], held[(int)Key.LeftControl] || held[(int)Key.RightControl]));

    private static void Clear()
    {
        ReleaseAll();
        EndFrame();
        TakesText = false;
    }
}
