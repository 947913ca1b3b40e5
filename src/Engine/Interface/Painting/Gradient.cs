using SkiaSharp;

namespace Engine;

/// <summary>Colours that run into each other, for whoever paints. Dispose them after use.</summary>
public static class Gradient
{
    public static SKShader Down(SKRect room, Colour top, Colour bottom) =>
        SKShader.CreateLinearGradient(new(0, room.Top), new(0, room.Bottom), [top.ToSk(), bottom.ToSk()], SKShaderTileMode.Clamp);

    /// <summary>From the upper left corner to the lower right one, evenly.</summary>
    public static SKShader Slanted(SKRect room, Colour[] colours) =>
        SKShader.CreateLinearGradient(new(room.Left, room.Top), new(room.Right, room.Bottom), Array.ConvertAll(colours, Skia.ToSk), SKShaderTileMode.Clamp);

    /// <summary>From nothing at the left through a colour back to nothing.</summary>
    /// <param name="edge">share of the width in which it comes and goes</param>
    public static SKShader FadingSideways(SKRect room, Colour colour, float edge)
    {
        var (clear, full) = (colour.Fade(0).ToSk(), colour.ToSk());
        return SKShader.CreateLinearGradient(new(room.Left, 0), new(room.Right, 0), [clear, full, full, clear], [0, edge, 1 - edge, 1], SKShaderTileMode.Clamp);
    }

    /// <param name="halfway">share of the radius at which the second colour lies</param>
    public static SKShader Round(SKPoint middle, float radius, Colour inner, Colour between, Colour outer, float halfway) =>
        SKShader.CreateRadialGradient(middle, radius, [inner.ToSk(), between.ToSk(), outer.ToSk()], [0, halfway, 1], SKShaderTileMode.Clamp);

    /// <summary>A colour that is full at one distance from the middle, and fades inwards and outwards.</summary>
    /// <param name="clear">share of the radius up to which there is nothing</param>
    /// <param name="full">share of the radius at which the colour lies</param>
    public static SKShader Ring(SKPoint middle, float radius, Colour colour, float clear, float full)
    {
        var none = colour.Fade(0).ToSk();
        return SKShader.CreateRadialGradient(middle, radius, [none, none, colour.ToSk(), none], [0, clear, full, 1], SKShaderTileMode.Clamp);
    }
}
