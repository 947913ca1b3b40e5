namespace Engine;

/// <summary>The keyboard in this frame. The window reports it between two frames; tests may, too.</summary>
public static class Keys
{
    private static readonly bool[] held = new bool[Enum.GetValues<Key>().Length];
    private static readonly bool[] pressed = new bool[held.Length];
    private static readonly bool[] typed = new bool[held.Length];

    static Keys() => App.AtReset(Clear);

    /// <summary>Set by whoever wants <see cref="Typed"/>, as long as he does.</summary>
    public static bool TakesText { get; set; }

    /// <summary>What was typed since the last frame, as the player's own keyboard has it.</summary>
    public static string Typed { get; private set; } = "";

    public static bool IsHeld(Key key) => held[(int)key];

    /// <summary>It went down since the last frame, even if it is up again.</summary>
    public static bool WasPressed(Key key) => pressed[(int)key];

    /// <summary>The same, and again and again while it is held, as often as the player's system repeats a letter.</summary>
    public static bool WasTyped(Key key) => typed[(int)key];

    public static void Set(Key key, bool isHeld)
    {
        pressed[(int)key] |= isHeld && !held[(int)key];
        typed[(int)key] |= pressed[(int)key];
        held[(int)key] = isHeld;
    }

    /// <summary>It is still held.</summary>
    public static void Repeat(Key key) => typed[(int)key] |= held[(int)key];

    public static void Type(string text) => Typed += text;

    public static void ReleaseAll() => Array.Clear(held);

    internal static void EndFrame()
    {
        Array.Clear(pressed);
        Array.Clear(typed);
        Typed = "";
    }

    private static void Clear()
    {
        ReleaseAll();
        EndFrame();
        TakesText = false;
    }
}
