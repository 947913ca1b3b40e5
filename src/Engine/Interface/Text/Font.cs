using HarfBuzzSharp;
using SkiaSharp;
using Harf = HarfBuzzSharp;

namespace Engine;

/// <summary>A typeface, read when it is first needed. Letters that it lacks come from <see cref="Fonts.Fallbacks"/>.</summary>
public sealed class Font : IAsset
{
    /// <summary>Steps in which the shaper measures one letter size.</summary>
    internal const int Grain = 1 << 16;

    private readonly Lazy<SKTypeface> typeface;
    private SKFont? letters;
    private Harf.Font? shapes;

    public Font(string name, Func<Stream> open) : this(name, () => Read(name, open)) { }

    internal Font(SKTypeface typeface) : this(typeface.FamilyName, () => typeface) { }

    private Font(string name, Func<SKTypeface> find) => (Name, typeface) = (name, new Lazy<SKTypeface>(find));

    public string Name { get; }

    internal SKTypeface Typeface => typeface.Value;

    internal Harf.Font Shapes => shapes ??= ReadShapes();

    /// <summary>A letter as a shape, for logos. It stands on 0, y down.</summary>
    public SKPath Trace(char letter, float size)
    {
        using var sized = new SKFont(Typeface, size);
        return sized.GetGlyphPath(sized.GetGlyph(letter));
    }

    internal bool Has(int letter) => (letters ??= new SKFont(Typeface)).ContainsGlyph(letter);

    private static SKTypeface Read(string name, Func<Stream> open)
    {
        using var stream = open();
        return SKTypeface.FromStream(stream) ?? throw new InvalidOperationException($"The font {name} cannot be read.");
    }

    /// <summary>The shaper gets a copy of its own: it would go on reading where the garbage collector has moved ours away.</summary>
    private unsafe Harf.Font ReadShapes()
    {
        using var source = Typeface.OpenStream(out var index);
        var bytes = new byte[source.Length];
        source.Read(bytes, bytes.Length);
        fixed (byte* start = bytes)
        {
            using var blob = new Blob((nint)start, bytes.Length, MemoryMode.Duplicate);
            return ReadShapes(blob, index);
        }
    }

    private static Harf.Font ReadShapes(Blob blob, int index)
    {
        using var face = new Face(blob, index);
        var font = new Harf.Font(face);
        font.SetScale(Grain, Grain);
        font.SetFunctionsOpenType();
        return font;
    }
}
