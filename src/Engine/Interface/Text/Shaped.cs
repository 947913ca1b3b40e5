using SkiaSharp;

namespace Engine;

/// <summary>Signs of one font side by side; places and widths in shares of the letter size.</summary>
internal sealed record Shaped(Font Font, ushort[] Signs, SKPoint[] Places, float Width);
