using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws what the cameras see. One for each window.</summary>
public sealed class Stage(GL gl) : IDisposable
{
    /// <summary>Draws all cameras' pictures into this rectangle of the bound framebuffer, in pixels from its lower left corner.</summary>
    public void Draw(int left, int bottom, int width, int height)
    {
        gl.Viewport(left, bottom, (uint)width, (uint)height);
    }

    public void Dispose() { }
}
