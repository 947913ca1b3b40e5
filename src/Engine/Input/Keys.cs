namespace Engine;

/// <summary>The keyboard in this frame. The window reports it between two frames; tests may, too.</summary>
public static class Keys
{
    private static readonly bool[] held = new bool[Enum.GetValues<Key>().Length];
    private static readonly bool[] pressed = new bool[held.Length];
    private static readonly List<Stroke> strokes = [];

    static Keys() => App.AtReset(Clear);

    /// <summary>Set by whoever wants <see cref="Typed"/>, as long as he does.</summary>
    public static bool TakesText { get; set; }

    /// <summary>What was typed since the last frame, as the player's own keyboard has it.</summary>
    public static string Typed { get; private set; } = "";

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

    public static void Type(string text)
    {
        Typed += text;
        Add(null, text);
    }

    public static void ReleaseAll() => Array.Clear(held);

    internal static void EndFrame()
    {
        Array.Clear(pressed);
        strokes.Clear();
        Typed = "";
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
