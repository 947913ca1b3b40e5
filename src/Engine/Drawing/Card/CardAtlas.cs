using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The graphics card's copy of the <see cref="Atlas"/>.</summary>
internal sealed unsafe class CardAtlas : IDisposable
{
    private readonly GL gl;
    private readonly CopyTexture cells;
    private readonly uint id;
    private ShapeSheet? shapes;
    private int generation = -1, seen;

    public CardAtlas(GL gl)
    {
        this.gl = gl;
        cells = new CopyTexture(gl);
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, id);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, Atlas.Size, Atlas.Size + ShapeSheet.Height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        // The last row must not shine through the first one.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }

    /// <summary>Adds the shapes of puffs in this light. Leaves another picture bound.</summary>
    public void AddShapes(Light light, in Sight sight) => (shapes ??= new ShapeSheet(gl, id)).Fit(light, sight);

    /// <summary>Brings it up to date.</summary>
    public void Bind()
    {
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Atlas);
        gl.BindTexture(TextureTarget.Texture2D, id);
        if (generation != Atlas.Generation)
            (generation, seen) = (Atlas.Generation, 0);
        if (seen < Atlas.Changes.Count)
        {
            for (; seen < Atlas.Changes.Count; seen++)
                Send(Atlas.Changes[seen]);
            SendCells();
        }
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Cells);
        gl.BindTexture(TextureTarget.TextureBuffer, cells.Texture);
    }

    public void Dispose()
    {
        shapes?.Dispose();
        cells.Dispose();
        gl.DeleteTexture(id);
    }

    private void Send(int cell)
    {
        var room = Atlas.WithEdge(Atlas.Cells[cell]);
        using var pixels = Atlas.Pixels;
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, Atlas.Size);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, room.Left, room.Top, (uint)room.Width, (uint)room.Height,
            PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels.GetPixels(room.Left, room.Top));
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }

    private void SendCells()
    {
        cells.Clear();
        cells.Take(Atlas.Cells.Count);
        var size = new Vector4(Atlas.Size, Atlas.Size + ShapeSheet.Height, Atlas.Size, Atlas.Size + ShapeSheet.Height);
        var rooms = cells[0, Atlas.Cells.Count];
        for (var i = 0; i < rooms.Length; i++)
        {
            var room = Atlas.Cells[i];
            rooms[i] = new Vector4(room.Left, room.Top, room.Right, room.Bottom) / size;
        }
        cells.Send();
    }
}
