using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The bone matrices and looks of all copies in the picture, four numbers at a time. Shaders read it by number.</summary>
internal sealed class CopyTexture : IDisposable
{
    private readonly GL gl;
    private readonly uint buffer;
    private Vector4[] texels = new Vector4[1 << 14];

    public CopyTexture(GL gl)
    {
        this.gl = gl;
        buffer = gl.GenBuffer();
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        Texture = gl.GenTexture();
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BindTexture(TextureTarget.TextureBuffer, Texture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer);
    }

    public uint Texture { get; }
    public int Count { get; private set; }

    public Span<Vector4> this[int first, int count] => texels.AsSpan(first, count);

    public void Clear() => Count = 0;

    /// <summary>Room for so many texels at the end.</summary>
    public void Take(int count)
    {
        if (Count + count > texels.Length)
            Array.Resize(ref texels, Math.Max(texels.Length * 2, Count + count));
        Count += count;
    }

    /// <summary>A fresh buffer each time, so that the card can go on reading the last one.</summary>
    public void Send()
    {
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BufferData<Vector4>(BufferTargetARB.TextureBuffer, texels.AsSpan(0, Math.Max(Count, 1)), BufferUsageARB.StreamDraw);
    }

    public void Dispose()
    {
        gl.DeleteTexture(Texture);
        gl.DeleteBuffer(buffer);
    }
}
