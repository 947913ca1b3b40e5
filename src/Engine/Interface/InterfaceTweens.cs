namespace Engine;

/// <summary>Tweens for what only the interface has. Position, turn and scale are its nodes': see <see cref="NodeTweens"/>.</summary>
public static class InterfaceTweens
{
    public static Tween FadeTo(this Group group, float alpha, float seconds) =>
        Tweens.To(group, static group => group.Alpha, static (group, value) => group.Alpha = value, alpha, seconds);

    public static Tween FadeTo(this Painted piece, float alpha, float seconds) =>
        Tweens.To(piece, static piece => piece.Colour.Alpha, static (piece, value) => piece.Colour = piece.Colour.Fade(value), alpha, seconds);

    public static Tween ColourTo(this Painted piece, Colour colour, float seconds) =>
        Tweens.To(piece, static piece => piece.Colour, static (piece, value) => piece.Colour = value, colour, seconds);

    public static Tween MoveTo(this Rect rect, Vector2 anchoredPosition, float seconds) =>
        Tweens.To(rect, static rect => rect.AnchoredPosition, static (rect, value) => rect.AnchoredPosition = value, anchoredPosition, seconds);

    public static Tween MoveXTo(this Rect rect, float x, float seconds) =>
        Tweens.To(rect, static rect => rect.X, static (rect, value) => rect.X = value, x, seconds);

    public static Tween MoveYTo(this Rect rect, float y, float seconds) =>
        Tweens.To(rect, static rect => rect.Y, static (rect, value) => rect.Y = value, y, seconds);

    public static Tween FillTo(this Image image, float fill, float seconds) =>
        Tweens.To(image, static image => image.Fill, static (image, value) => image.Fill = value, fill, seconds);

    public static Tween ScrollTo(this Scroll scroll, float position, float seconds) =>
        Tweens.To(scroll, static scroll => scroll.Position, static (scroll, value) => scroll.Position = value, position, seconds);
}
