namespace Content;

/// <summary>How any number of prizes lie together in rows, each as large as there is room for. The last rows are in the middle, too.</summary>
internal readonly struct PrizeLayout
{
    /// <summary>From the middle of the screen up; above the prizes stands a title, below them are the keys.</summary>
    private const float Top = 540, Bottom = -630, TitleAbove = 135;

    private const float Edge = 30, Widest = 3000, Largest = 1.4f;

    /// <summary>One more row is worth it if it makes the prizes so much larger.</summary>
    private const float Gain = 1.15f;

    private static readonly Vector2 cell = Card.DesignSize + new Vector2(26, 40);

    private readonly int count, rows;

    /// <param name="screen">units</param>
    public PrizeLayout(int count, Vector2 screen)
    {
        this.count = count;
        var room = new Vector2(MathF.Min(screen.X - Edge * 2, Widest), Top - Bottom);
        for (var rows = 1; rows <= Math.Max(1, count); rows++)
        {
            var columns = (count + rows - 1) / rows;
            var scale = MathF.Min(Largest, MathF.Min(room.X / (Math.Max(1, columns) * cell.X), room.Y / (rows * cell.Y)));
            if (scale > Scale * Gain)
                (this.rows, Scale) = (rows, scale);
        }
    }

    public float Scale { get; }

    public float TitleY => Middle + rows * cell.Y * Scale / 2 + TitleAbove;

    private static float Middle => (Top + Bottom) / 2;

    /// <summary>From the middle of the screen.</summary>
    public Vector2 PlaceOf(int prize)
    {
        var (least, longer) = Math.DivRem(count, rows); // the first rows hold one more
        var inLonger = longer * (least + 1);
        var (row, place) = prize < inLonger ? Math.DivRem(prize, least + 1) : Math.DivRem(prize - inLonger, least);
        if (prize >= inLonger)
            row += longer;
        var inRow = row < longer ? least + 1 : least;
        return new Vector2(place - (inRow - 1) / 2f, (rows - 1) / 2f - row) * cell * Scale + new Vector2(0, Middle);
    }
}
