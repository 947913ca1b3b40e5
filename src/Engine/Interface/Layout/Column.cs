namespace Engine;

/// <summary>Children one below the other, from the top down. Heights that are shares divide what the others leave.</summary>
public sealed class Column : Arranger
{
    public override float WantedWidth
    {
        get
        {
            var widest = 0f;
            for (var index = 0; Next(ref index) is { } child;)
                widest = MathF.Max(widest, child.MeasureWidth(0));
            return widest + Margins.Sum.X;
        }
    }

    public override float WantedHeight(float width) => Divide(new Vector2(width - Margins.Sum.X, 0)).Taken + Margins.Sum.Y;

    internal override void Arrange(Vector2 size)
    {
        var inner = size - Margins.Sum;
        var division = Divide(inner);
        var y = size.Y - Margins.Top - division.Left * (1 - Align.Y);
        for (var index = 0; Next(ref index) is { } child;)
        {
            var height = division.Of(child.Height, Measure(child, inner.X));
            y -= height;
            child.Slot = new Slot(new Vector2(Margins.Left, y), new Vector2(inner.X, height), SetsHeight: true);
            y -= Gap;
        }
    }

    private Division Divide(Vector2 room)
    {
        var division = new Division(room.Y, Gap);
        for (var index = 0; Next(ref index) is { } child;)
            division.Add(child.Height, Measure(child, room.X));
        return division;
    }

    private static float Measure(Rect child, float room) => child.MeasureHeight(0, child.MeasureWidth(room));
}
