/*
 * Owns a framebuffer and the textures attached to it, for drawing into and then reading as
 * textures. The constructor makes them, checks that the card accepts the combination and leaves
 * the new framebuffer bound. Call Begin before drawing, as it sends output here and fits the
 * viewport. The size is fixed, so another size needs another instance.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A picture on the graphics card that can be drawn into, with colour, depth or both.</summary>
internal sealed unsafe class Target : IDisposable
{
    private readonly GL gl;

    public Target(GL gl, int width, int height, InternalFormat? colour, bool hasDepth = false)
    {
        this.gl = gl;
        // A side of 0 would make the framebuffer incomplete and the check below throw. Set before
        // Attach, which reads both sides.
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        Frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        if (colour is { } format)
            Colour = Attach(format, PixelFormat.Rgba, PixelType.Float, FramebufferAttachment.ColorAttachment0, GLEnum.Linear);
        else
            DrawNothing();
        if (hasDepth)
            Depth = Attach(
                InternalFormat.DepthComponent24, PixelFormat.DepthComponent, PixelType.UnsignedInt, FramebufferAttachment.DepthAttachment, GLEnum.Nearest);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card cannot draw into a picture of {Width} × {Height} pixels.");
    }

    public int Width { get; }
    public int Height { get; }
    public uint Frame { get; }
    public uint Colour { get; }
    public uint Depth { get; }

    public void Begin()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, Frame);
        gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(Frame);
        // A part that was not asked for is still 0, which OpenGL ignores here.
        gl.DeleteTexture(Colour);
        gl.DeleteTexture(Depth);
    }

    /// <summary>Some drivers refuse a picture without colours unless both are said.</summary>
    private void DrawNothing()
    {
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    /// <summary>
    /// Attaches to whichever framebuffer is bound, so the constructor binds its own first.
    /// </summary>
    private uint Attach(InternalFormat format, PixelFormat pixels, PixelType type, FramebufferAttachment place, GLEnum filter)
    {
        // The last unit, so that binding the new texture does not displace those the shaders read
        // from the others.
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        var texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        // Null reserves the room without filling it: the content is undefined until something is
        // drawn or cleared.
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)Width, (uint)Height, 0, pixels, type, null);
        // There is one level only, and OpenGL's default filter would want smaller ones too.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, place, TextureTarget.Texture2D, texture, 0);
        return texture;
    }
}
