namespace Engine;

/// <summary>The stick of whichever gamepad was moved last. Its buttons are reported as keys.</summary>
public static class Gamepad
{
    static Gamepad() => App.AtReset(static () => Stick = Vector2.Zero);

    /// <summary>From −1 to 1, to the right and up. Rest means none at all.</summary>
    public static Vector2 Stick { get; set; }
}
