namespace Content;

/// <summary>
/// How a part of the menu shares out a wide window: its stage on the left, a high sheet of cards on the right. X counts from the middle of the screen.
/// </summary>
internal static class WideMenu
{
    /// <summary>Wider windows show more sky on both sides: stage and sheet stay together.</summary>
    private const float Widest = 3413;

    /// <summary>From this width on there is room for one more column of cards.</summary>
    private const float Roomy = 2900;

    private const float Edge = 40;

    public static int Columns => View.CanvasSize.X < Roomy ? 4 : 5;

    public static float SheetWidth => Columns * 244 + 80;

    public static float SheetX => Half - Edge - SheetWidth / 2;

    /// <summary>The middle of all that the sheet leaves free.</summary>
    public static float StageX => (SheetX - SheetWidth / 2 - Half) / 2;

    private static float StageWidth => 2 * (StageX + Half);

    /// <summary>What opens from the sheet opens over it, and leaves the stage in sight.</summary>
    public static Shaped OverSheet(Piece window) => new(isWide => window.Rect.X = isWide ? SheetX : 0);

    private static float Half => MathF.Min(View.CanvasSize.X, Widest) / 2;

    private static float Slope(float lens) => MathF.Tan(float.DegreesToRadians(lens / 2));

    /// <summary>Metres from which so many metres fill the stage from side to side.</summary>
    /// <param name="lens">degrees</param>
    public static float Away(float width, float lens) => width / StageWidth * View.CanvasSize.Y / 2 / Slope(lens);

    /// <summary>Metres by which a camera stands aside, so that what lies straight before it is seen in the middle of the stage.</summary>
    /// <param name="metres">to what it looks at</param>
    /// <param name="lens">degrees</param>
    public static float Aside(float metres, float lens) => -StageX / View.CanvasSize.Y * 2 * metres * Slope(lens);
}
