using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Pixels on the graphics card. What repeats is also seen from afar, and has smaller versions for that.</summary>
internal sealed class CardTexture : IDisposable
{
    private readonly GL gl;
    private readonly uint id;

    public CardTexture(GL gl, Raster pixels, bool repeats)
    {
        this.gl = gl;
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        id = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, id);
        Send(pixels, 0);
        for (var level = 0; level < pixels.Smaller.Count; level++)
            Send(pixels.Smaller[level], level + 1);
        var edge = (int)(repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(repeats ? GLEnum.LinearMipmapLinear : GLEnum.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, edge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, edge);
    }

    public void Bind(Unit unit)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + (int)unit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    public void Dispose() => gl.DeleteTexture(id);

    private void Send(Raster pixels, int level) => gl.TexImage2D<byte>(TextureTarget.Texture2D, level, InternalFormat.Rgba8,
        (uint)pixels.Width, (uint)pixels.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels.Pixels);
}
