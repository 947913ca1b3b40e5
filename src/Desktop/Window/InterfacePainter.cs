using Silk.NET.OpenGL;
using SkiaSharp;

namespace Desktop;

/// <summary>Paints the interface over the battle, in the same window, and leaves OpenGL as it found it.</summary>
internal sealed class InterfacePainter : IDisposable
{
    private const uint Rgba8 = 0x8058;
    private const long PictureBytes = 256 << 20;

    /// <summary>What has not been drawn for so long mostly looks different by now. Kept until the room is full, it only costs memory.</summary>
    private const int KeptMilliseconds = 3000;

    private static readonly string[] softwareCards = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic"];

    private readonly GL gl;
    private readonly GRContext context;
    private readonly SKPictureRecorder recorder = new();
    private SKPicture? notes;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    public InterfacePainter(GL gl, Func<string, nint> findFunction)
    {
        this.gl = gl;
        // Asked for functions of EGL, some drivers answer with ones that crash.
        var functions = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : findFunction(name));
        context = GRContext.CreateGl(functions) ?? throw new StartException("The graphics driver's OpenGL cannot draw the interface.");
        context.SetResourceCacheLimit(PictureBytes);
        Canvases.Context = context;
        Canvases.PaintsInMemory = gl.GetStringS(StringName.Renderer) is { } card && softwareCards.Any(card.Contains);
        if (Canvases.PaintsInMemory)
            DriverMemory.Keep();
    }

    /// <summary>Into a window of this size in pixels.</summary>
    public void Paint(int width, int height, Action<SKCanvas> paint)
    {
        Begin(width, height);
        Paint(surface!.Canvas, width, height, paint);
        End();
    }

    /// <summary>For <see cref="PaintNotes"/>, when everything may already look different.</summary>
    public void Note(int width, int height, Action<SKCanvas> paint)
    {
        notes?.Dispose();
        Paint(recorder.BeginRecording(SKRect.Create(width, height)), width, height, paint);
        notes = recorder.EndRecording();
    }

    public void PaintNotes(int width, int height)
    {
        Begin(width, height);
        surface!.Canvas.DrawPicture(notes);
        End();
    }

    public void Dispose()
    {
        notes?.Dispose();
        recorder.Dispose();
        surface?.Dispose();
        target?.Dispose();
        Canvases.Context = null;
        context.Dispose();
    }

    private static void Paint(SKCanvas canvas, int width, int height, Action<SKCanvas> paint)
    {
        canvas.Save();
        canvas.Scale(width / View.CanvasSize.X, height / View.CanvasSize.Y);
        paint(canvas);
        canvas.Restore();
    }

    private void Begin(int width, int height)
    {
        Resize(width, height);
        context.ResetContext();
    }

    private void End()
    {
        context.Flush();
        context.PurgeUnusedResources(KeptMilliseconds);
        CardState.PutRight(gl);
    }

    private void Resize(int width, int height)
    {
        if (target is not null && target.Width == width && target.Height == height)
            return;
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, sampleCount: 0, stencilBits: 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
