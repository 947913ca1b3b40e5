using HarfBuzzSharp;
using SkiaSharp;
using Harf = HarfBuzzSharp;

namespace Engine;

/// <summary>A typeface, read when it is first needed. Letters that it lacks come from <see cref="Fonts.Fallbacks"/>.</summary>
public sealed class Font(string name, Func<Stream> open) : IAsset
{
    /// <summary>Steps in which the shaper measures one letter size.</summary>
    internal const int Grain = 1 << 16;

    private SKTypeface? typeface;
    private SKFont? letters;
    private Harf.Font? shapes;

    internal Font(SKTypeface typeface) : this(typeface.FamilyName, () => Stream.Null) => this.typeface = typeface;

    public string Name { get; } = name;

    internal SKTypeface Typeface => typeface ??= Read();

    internal Harf.Font Shapes => shapes ??= ReadShapes();

    /// <summary>A letter as a shape, for logos. It stands on 0, y down.</summary>
    public SKPath Trace(char letter, float size)
    {
        using var sized = new SKFont(Typeface, size);
        return sized.GetGlyphPath(sized.GetGlyph(letter));
    }

    internal bool Has(int letter) => (letters ??= new SKFont(Typeface)).ContainsGlyph(letter);

    private SKTypeface Read()
    {
        using var stream = open();
        return SKTypeface.FromStream(stream) ?? throw new InvalidOperationException($"The font {Name} cannot be read.");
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
