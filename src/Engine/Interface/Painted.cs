using SkiaSharp;

namespace Engine;

/// <summary>A piece that can be seen. It is painted once into a picture, and again only when it says that it <see cref="Changed"/>.</summary>
public abstract class Painted : Piece
{
    /// <summary>Multiplies all that it paints; its alpha too.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>It and what lies below it on the same node keep presses from what lies behind. Most pictures let them through.</summary>
    public bool CatchesPresses { get; set; }

    /// <summary>How far it paints beyond its rectangle: shadows, outlines.</summary>
    protected internal virtual float Bleed => 0;

    /// <summary>It looks different in every frame, and no picture is kept.</summary>
    protected internal virtual bool IsMoving => false;

    /// <summary>Counts its looks.</summary>
    internal int Version { get; private set; }

    /// <param name="canvas">y down, as the painting library has it</param>
    /// <param name="room">its rectangle</param>
    protected internal abstract void Paint(SKCanvas canvas, SKRect room);

    /// <summary>The next frame must paint it anew.</summary>
    protected void Changed() => Version++;
}
