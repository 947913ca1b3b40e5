using SkiaSharp;

namespace Engine;

/// <summary>What a <see cref="Print"/> is taken of.</summary>
internal interface IPrinted
{
    void PaintAt(SKCanvas canvas, in Matrix3x2 place);
}
