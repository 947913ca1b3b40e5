namespace Engine;

/// <summary>Words that stand in the world with their middle at the node and face the viewer: damage, gains, names.</summary>
public sealed class WorldText : FlatThing
{
    /// <summary>Keeps an outline behind the letters that stand beside its own.</summary>
    private const float OutlineBehind = 0.02f;

    /// <summary>Metres by which it is pulled towards the viewer, so that its own unit does not hide it.</summary>
    private const float Pull = 1.2f;

    private const float HalfCapital = 0.355f;

    private readonly record struct Sign(int Cell, int OutlineCell, Vector2 Middle, Vector2 HalfSize);

    private readonly List<Sign> signs = [];
    private string text = "";
    private int generation = -1;

    public string Text
    {
        get => text;
        set
        {
            if (text == value)
                return;
            text = value;
            generation = -1;
        }
    }

    /// <summary>Of its letters, in metres.</summary>
    public float Size { get; set; } = 0.5f;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Round each letter.</summary>
    public Colour Ink { get; set; } = 0x3A1D14;

    public float Alpha { get; set; } = 1;

    public Font Font { get; init; } = Fonts.Heavy;

    protected override void AddTo(Puffs puffs)
    {
        if (Alpha <= 0 || text.Length == 0)
            return;
        if (generation != Atlas.Generation)
            Lay();
        var size = Size * Node.WorldScale.Y;
        var (ink, colour) = (Puffs.Lit(Ink.Fade(Ink.Alpha * Alpha), 1), Puffs.Lit(Colour.Fade(Colour.Alpha * Alpha), 1));
        foreach (var sign in signs)
        {
            var at = Node.Position + (puffs.Right * sign.Middle.X + puffs.Up * sign.Middle.Y) * size;
            var (across, along) = (puffs.Right * (sign.HalfSize.X * size), puffs.Up * (sign.HalfSize.Y * size));
            puffs.AddSheet(sign.OutlineCell, at + puffs.Forward * OutlineBehind, across, along, ink, PuffLayer.Above, Pull);
            puffs.AddSheet(sign.Cell, at, across, along, colour, PuffLayer.Above, Pull);
        }
    }

    private void Lay()
    {
        signs.Clear();
        var pieces = Shaper.Shape(text, Font);
        var width = 0f;
        foreach (var piece in pieces)
            width += piece.Width;
        var x = -width / 2;
        generation = Atlas.Generation;
        foreach (var piece in pieces)
        {
            for (var i = 0; i < piece.Signs.Length; i++)
            {
                var (cell, room) = Letters.Find(piece.Font, piece.Signs[i], isOutline: false);
                var (outline, _) = Letters.Find(piece.Font, piece.Signs[i], isOutline: true);
                var middle = new Vector2(x + piece.Places[i].X + room.MidX, -piece.Places[i].Y - room.MidY - HalfCapital);
                signs.Add(new Sign(cell, outline, middle, new Vector2(room.Width, room.Height) / 2));
            }
            x += piece.Width;
        }
    }
}
