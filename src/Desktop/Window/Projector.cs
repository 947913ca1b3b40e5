using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>
/// Brings the world and the interface before it onto the window. Where the processor draws, this takes longer than a frame of the game:
/// its other cores finish the last picture while the game already works at the next one.
/// </summary>
internal sealed class Projector(DesktopWindow window) : IScreen, IDisposable
{
    private enum State { Shown, Begun, Finished }

    private readonly Stage stage = new(window.Gl);
    private InterfacePainter? painter;
    private State state;

    /// <summary>Of the last picture of the world, without the interface.</summary>
    public int DrawCalls => stage.DrawCalls;

    public void Draw()
    {
        var (width, height) = Size;
        var hasWorld = !Canvases.HideWorld;
        if (hasWorld)
            stage.Draw(width, height, this);
        Show();
        painter ??= new InterfacePainter(window.Gl, static name => SDL_GL_GetProcAddress(name));
        if (hasWorld && Canvases.PaintsInMemory)
        {
            painter.Note(width, height, Canvases.Paint);
            window.Gl.Flush();
            state = State.Begun;
            return;
        }
        Fill(hasWorld);
        painter.Paint(width, height, Canvases.Paint);
        state = State.Finished;
    }

    public void Finish()
    {
        if (state != State.Begun)
            return;
        Fill(hasWorld: true);
        painter!.PaintNotes(Size.Width, Size.Height);
        window.Gl.Flush();
        state = State.Finished;
    }

    public void Show()
    {
        Finish();
        ShowFinished();
    }

    /// <summary>Leaves a picture that is still in the making for the next frame.</summary>
    public void ShowFinished()
    {
        if (state != State.Finished)
            return;
        window.Show();
        state = State.Shown;
        if (Canvases.PaintsInMemory)
            Clear(); // asks the system for the next picture now: when all cores draw, its answer takes long
    }

    /// <summary>The screen as it is now.</summary>
    public SKBitmap TakePicture()
    {
        Draw();
        Finish();
        return Screenshot.Read(window.Gl);
    }

    public void Dispose()
    {
        painter?.Dispose();
        stage.Dispose();
    }

    private static (int Width, int Height) Size => ((int)View.Size.X, (int)View.Size.Y);

    private void Fill(bool hasWorld)
    {
        Clear();
        if (hasWorld)
            stage.Fill();
    }

    private void Clear()
    {
        var gl = window.Gl;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)Size.Width, (uint)Size.Height);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }
}
