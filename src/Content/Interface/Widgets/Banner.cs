using SkiaSharp;

namespace Content;

/// <summary>An alert across the whole screen; its ends fade so that the battle stays in view.</summary>
public sealed class Banner : Piece
{
    public Banner(string text, IPicture picture)
    {
        Rect = new Rect(Length.Full, 150);
        Text = new Label(text, Lettering.Headline.At(74)) { Rect = new Rect(Length.Fit, Length.Full) };
        Children.Add(new Band());
        Children.Add(new Row
        {
            Gap = 18,
            Children = { Mark(picture), Text, Mark(picture) },
        });
    }

    public Label Text { get; }

    private static Image Mark(IPicture picture) => new(picture) { Rect = new Rect(112, 112) };

    /// <summary>Red, between two edges of running stripes.</summary>
    private sealed class Band : Film
    {
        private const float Stripe = 56, Edge = 18;

        private static readonly Colour deepRed = new(0.75f, 0.125f, 0.165f, 0.92f);

        private readonly SKPaint red = new(), yellow = new() { IsAntialias = true, StrokeWidth = 22 };
        private float shadedWidth;

        protected override void Paint(SKCanvas canvas, SKRect room)
        {
            if (shadedWidth != room.Width)
            {
                shadedWidth = room.Width;
                red.Shader = Gradient.FadingSideways(room, deepRed, 0.23f);
                yellow.Shader = Gradient.FadingSideways(room, Colours.Gold, 0.25f);
            }
            canvas.DrawRect(room, red);
            DrawStripes(canvas, SKRect.Create(room.Left, room.Top, room.Width, Edge));
            DrawStripes(canvas, SKRect.Create(room.Left, room.Bottom - Edge, room.Width, Edge));
        }

        private void DrawStripes(SKCanvas canvas, SKRect edge)
        {
            canvas.Save();
            canvas.ClipRect(edge);
            for (var x = edge.Left - 80 + Time * 60 % Stripe; x < edge.Right + 60; x += Stripe)
                canvas.DrawLine(x, edge.Bottom + 8, x + 34, edge.Top - 8, yellow);
            canvas.Restore();
        }
    }
}
