using SkiaSharp;

namespace Content;

/// <summary>A filled track: progress, health, experience. It shows the fill of its <see cref="Image"/>; what was lost stays white for a moment.</summary>
public sealed class Bar : Piece, IFrameStep
{
    private const float LossSpeed = 0.6f; // of the bar, by the second

    private readonly Image lost;

    public Bar(BarFill fill, float value = 1, float outline = 5)
    {
        lost = Inside(BarFill.Lost, value, outline);
        Image = Inside(fill, value, outline);
        Children.Add(new Drawn((canvas, room) => DrawTrack(canvas, room, outline)), lost, Image);
    }

    public Image Image { get; }

    public float Value
    {
        get => Image.Fill;
        set => Image.Fill = value;
    }

    /// <summary>Off for a bar that is emptied to be filled anew.</summary>
    public bool ShowsLoss
    {
        init => lost.IsOn = value;
    }

    /// <summary>How much the white part still shows, for a bar that has just lost something.</summary>
    public float Lost
    {
        init => lost.Fill = Value + value;
    }

    void IFrameStep.FrameStep()
    {
        if (lost.Fill != Value)
            lost.Fill = MathF.Max(Value, lost.Fill - LossSpeed * Clock.FrameSeconds);
    }

    private static Image Inside(BarFill fill, float value, float outline) =>
        new(fill) { Fill = value, Rect = new Rect(Length.Full - outline * 2, Length.Full - outline * 2) };

    private static void DrawTrack(SKCanvas canvas, SKRect room, float outline)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Colours.Ink.ToSk() };
        canvas.DrawRoundRect(room, room.Height / 2, room.Height / 2, paint);
        room.Inflate(-outline, -outline);
        using var shader = Gradient.Down(room, Colours.Night, Colour.Lerp(Colours.Night, Colours.White, 0.16f));
        paint.Shader = shader;
        canvas.DrawRoundRect(room, room.Height / 2, room.Height / 2, paint);
    }
}
