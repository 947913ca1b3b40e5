using Game;
using SkiaSharp;

namespace Gallery;

/// <summary>The picture by which players know the program on their desktop: a soldier looks out of a sunny button. It is kept as a file.</summary>
internal static class AppIcon
{
    /// <summary>The largest in which systems show it. All others are parts of that.</summary>
    private const int Side = 256;

    private const float Corner = 56, Line = 10, Rim = 9, Lip = 14;
    private const int Rays = 12;

    private static readonly int[] sides = [16, 24, 32, 48, 64, Side];

    /// <summary>A Windows icon: a list of where the pictures are, and then the pictures.</summary>
    public static void Write(string path)
    {
        const int headBytes = 6, entryBytes = 16;
        using var game = new WindowedGame("Icon", new Vector2(Side));
        var pictures = Array.ConvertAll(sides, Draw);
        using var file = new BinaryWriter(File.Create(path));
        file.Write((ushort)0);
        file.Write((ushort)1);
        file.Write((ushort)sides.Length);
        var place = headBytes + entryBytes * sides.Length;
        foreach (var (side, picture) in sides.Zip(pictures))
        {
            file.Write((byte)side); // 256 becomes the 0 that stands for it
            file.Write((byte)side);
            file.Write((ushort)0);
            file.Write((ushort)1);
            file.Write((ushort)32);
            file.Write(picture.Length);
            file.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures)
            file.Write(picture);
    }

    /// <summary>Only the largest may be packed: not every program unpacks the others.</summary>
    private static byte[] Draw(int side)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(side, side, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale((float)side / Side);
        Draw(canvas);
        return side == Side ? bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray() : Unpacked(bitmap);
    }

    /// <summary>Its rows from the lowest up, and then a mask of one bit for each pixel, which nobody needs who knows transparency.</summary>
    private static byte[] Unpacked(SKBitmap picture)
    {
        const int headBytes = 40, maskRowStep = 32;
        var side = picture.Width;
        var bytes = new MemoryStream();
        var file = new BinaryWriter(bytes);
        file.Write(headBytes);
        file.Write(side);
        file.Write(side * 2); // with the mask
        file.Write((ushort)1);
        file.Write((ushort)32);
        file.Write(new byte[headBytes - (int)bytes.Length]);
        for (var y = side - 1; y >= 0; y--)
        {
            for (var x = 0; x < side; x++)
                file.Write((uint)picture.GetPixel(x, y));
        }
        file.Write(new byte[(side + maskRowStep - 1) / maskRowStep * sizeof(int) * side]);
        return bytes.ToArray();
    }

    private static void Draw(SKCanvas canvas)
    {
        var all = SKRect.Create(Side, Side);
        using var paint = new SKPaint { IsAntialias = true };
        Fill(all, Colours.Ink, Colours.Ink);
        all.Inflate(-Line, -Line);
        Fill(all, Colours.OrangeDark, Colours.OrangeDark);
        all.Bottom -= Lip;
        Fill(all, Colours.White, Colours.YellowLight);
        all.Inflate(-Rim, -Rim);
        Fill(all, Colours.YellowLight, Colours.Orange);

        canvas.ClipRoundRect(new SKRoundRect(all, Corner - Line - Rim), antialias: true);
        DrawRays(canvas);
        soldier.Draw(canvas, SKRect.Create(0, 0, Side, Side));

        void Fill(SKRect room, Colour top, Colour bottom)
        {
            using var shader = Gradient.Down(room, top, bottom);
            paint.Shader = shader;
            canvas.DrawRoundRect(room, Corner - room.Left, Corner - room.Left, paint);
        }
    }

    private static void DrawRays(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Colours.White.Fade(0.35f).ToSk() };
        for (var ray = 0; ray < Rays; ray++)
            canvas.DrawArc(SKRect.Create(-Side / 2, -Side / 2, Side * 2, Side * 2), 360f / Rays * ray, 180f / Rays, useCenter: true, paint);
    }

    private static readonly Portrait soldier = Portray(SoldierKinds.Soldier.Figures.Default);

    private static Portrait Portray(Figure figure) => new("Icon", figure, figure.Moves.Clips.First(static clip => clip.Name == "Guard"), 0.1f,
        new Shot(Side * 2, Side * 2) { Yaw = 22, Pitch = 4, Zoom = 2.05f, Aim = 0.73f });
}
