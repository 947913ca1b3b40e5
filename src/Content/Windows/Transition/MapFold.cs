using SkiaSharp;

namespace Content;

/// <summary>Half of the map. It turns about its edge of the screen, and is dark while it stands upright.</summary>
internal sealed class MapFold : Painted, ILateStep
{
    /// <summary>The half that goes first is so far ahead, as a share of the way.</summary>
    private const float Lead = 0.22f;

    private readonly MapTransitionWindow window;
    private readonly Painted shade;
    private readonly bool isRight;

    public MapFold(MapTransitionWindow window, bool isRight)
    {
        this.window = window;
        this.isRight = isRight;
        var side = isRight ? Spot.Right : Spot.Left;
        Rect = new Rect(Length.Half + 6, Length.Full) { At = side, Pivot = side };
        shade = new Drawn(static (canvas, room) => DrawShade(canvas, room)) { Rect = new Rect() };
        Children.Add(shade);
        Node.LocalScale = new Vector3(0, 1, 1);
    }

    void ILateStep.LateStep()
    {
        var goesFirst = isRight == window.IsFromMap;
        var way = Math.Clamp((window.Cover - (goesFirst ? 0 : Lead)) / (1 - Lead), 0, 1);
        var open = Ease.InOutCubic.At(way);
        Node.LocalScale = new Vector3(MathF.Sin(open * MathF.PI / 2), 1, 1);
        shade.Colour = shade.Colour.Fade(1 - open);
    }

    protected override void Paint(SKCanvas canvas, SKRect room)
    {
        var map = SKRect.Create(0, 0, View.CanvasSize.X, View.CanvasSize.Y);
        canvas.Save();
        canvas.ClipRect(room);
        canvas.Translate(isRight ? room.Right - map.Right : room.Left, room.Top);
        CampaignMap.Draw(canvas, map);
        canvas.Restore();
    }

    private static void DrawShade(SKCanvas canvas, SKRect room)
    {
        using var paint = new SKPaint { Color = Colours.Shade.Fade(0.7f).ToSk() };
        canvas.DrawRect(room, paint);
    }
}
