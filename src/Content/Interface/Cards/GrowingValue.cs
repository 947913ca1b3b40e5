namespace Content;

/// <summary>A value that counts up after an upgrade, and beside it, in green, what the next one adds.</summary>
public sealed class GrowingValue : Piece
{
    /// <param name="gainWidth">The value ends where the gain begins, so that rows of them stand in line.</param>
    public GrowingValue(TextStyle value, TextStyle gain, float gainWidth = 130)
    {
        Value = new Label("", value) { Align = Spot.Right, Rect = new Rect(Length.Full - gainWidth, Length.Full) { At = Spot.Left } };
        Gain = new Label("", gain) { Align = Spot.Left, Rect = new Rect(gainWidth - 14, Length.Full) { At = Spot.Right }, Components = { Appearance } };
        Hop = new TweenPlayer { Make = static node => Swell(node) };
        Value.Components.Add(Hop);
        Rect = new Rect();
        Children.Add(Value);
        Children.Add(Gain);
    }

    public Label Value { get; }

    public Label Gain { get; }

    /// <summary>Of the gain.</summary>
    public BaseAnimation Appearance { get; } = Appearing.Grow(seconds: 0.25f);

    /// <summary>The value's own small feast when it has grown.</summary>
    public TweenPlayer Hop { get; }

    /// <summary>And back.</summary>
    public static Tween Swell(Node node) => Tweens.Value(node, 0f, 1f, 0.45f, static (node, time) =>
        node.LocalScale = new Vector3(1 + 0.22f * MathF.Sin(time * MathF.PI))).SetClock(TweenClock.Real);
}
