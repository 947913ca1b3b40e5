using SkiaSharp;

namespace Engine;

/// <summary>A piece that can be seen. It is painted once into a picture, and again only when it says that it <see cref="Changed"/>.</summary>
public abstract class Painted : Piece, IPrinted
{
    private static ulong lastLook;

    private readonly Print print;
    private ulong look;
    private SKColorFilter? filter;

    protected Painted() => print = new Print(this);

    /// <summary>Multiplies all that it paints; its alpha too.</summary>
    public Colour Colour
    {
        get => colour;
        set
        {
            if (colour.Rgb != value.Rgb)
            {
                filter?.Dispose();
                filter = value.Rgb == Vector3.One ? null : SKColorFilter.CreateBlendMode(value.Fade(1).ToSk(), SKBlendMode.Modulate);
            }
            colour = value;
        }
    }
    private Colour colour = Colour.White;

    /// <summary>Its rectangle keeps presses from what lies behind. Most pictures let them through.</summary>
    public bool CatchesPresses { get; set; }

    /// <summary>How far it paints beyond its rectangle: shadows, outlines.</summary>
    protected virtual float Bleed => 0;

    /// <summary>It looks different in every frame, so no picture is kept.</summary>
    protected virtual bool IsMoving => false;

    /// <param name="canvas">y down, as the painting library has it</param>
    /// <param name="room">its rectangle</param>
    protected abstract void Paint(SKCanvas canvas, SKRect room);

    /// <summary>The next frame must paint it anew.</summary>
    protected void Changed() => OwnLook = ++lastLook;

    /// <summary>For properties: true if the value is another one, which must then be seen.</summary>
    protected bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return false;
        field = value;
        Changed();
        return true;
    }

    /// <summary>A number that no other piece has, nor this one at another time when it looked different.</summary>
    internal virtual ulong OwnLook { get; private set; } = ++lastLook;

    /// <summary>The same with size and colour.</summary>
    internal ulong Inspect()
    {
        if (IsMoving)
            Changed();
        var size = Rect.Size;
        var maker = new LookMaker();
        maker.Add(OwnLook);
        maker.Add(Rect.IsTurned ? -size.X : size.X);
        maker.Add(size.Y);
        look = maker.Value;
        maker.Add(colour.Red);
        maker.Add(colour.Green);
        maker.Add(colour.Blue);
        maker.Add(colour.Alpha);
        return maker.Value;
    }

    /// <summary>All that it paints when this is its rectangle.</summary>
    internal SKRect RoomFor(SKRect box) => SKRect.Inflate(box, Bleed, Bleed);

    internal void Show(SKCanvas canvas, SKRect box, in Matrix3x2 place)
    {
        var tint = new Tint(colour.Alpha, filter);
        if (!tint.HidesAll)
            print.Show(canvas, look, RoomFor(box), place, tint);
    }

    void IPrinted.PaintAt(SKCanvas canvas, in Matrix3x2 place)
    {
        canvas.SetMatrix(place.ToSk());
        try
        {
            Paint(canvas, Rect.Box);
        }
        catch (Exception error)
        {
            Log.Error($"{this} failed to paint itself.", error);
        }
    }
}
