namespace Engine;

/// <summary>Children side by side, from left to right. Widths that are shares divide what the others leave.</summary>
public sealed class Row : Arranger
{
    public override float WantedWidth => Divide(0).Taken + Margins.Sum.X;

    public override float WantedHeight(float width)
    {
        var inner = width - Margins.Sum.X;
        var division = Divide(inner);
        var highest = 0f;
        for (var index = 0; Next(ref index) is { } child;)
            highest = MathF.Max(highest, child.MeasureHeight(0, division.Of(child.Width, child.MeasureWidth(0))));
        return highest + Margins.Sum.Y;
    }

    internal override void Arrange(Vector2 size)
    {
        var inner = size - Margins.Sum;
        var division = Divide(inner.X);
        var x = Margins.Left + division.Left * Align.X;
        for (var index = 0; Next(ref index) is { } child;)
        {
            var width = division.Of(child.Width, child.MeasureWidth(0));
            child.Slot = new Slot(new Vector2(x, Margins.Bottom), new Vector2(width, inner.Y), SetsWidth: true);
            x += width + Gap;
        }
    }

    private Division Divide(float room)
    {
        var division = new Division(room, Gap);
        for (var index = 0; Next(ref index) is { } child;)
            division.Add(child.Width, child.MeasureWidth(0));
        return division;
    }
}
