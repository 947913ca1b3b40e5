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
    private readonly Surroundings surroundings;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;
    private (int Width, int Height) size;

    public InterfacePainter(GL gl, Func<string, nint> findFunction)
    {
        this.gl = gl;
        // Asked for functions of EGL, some drivers answer with ones that crash.
        var functions = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : findFunction(name));
        context = GRContext.CreateGl(functions) ?? throw new StartException("The graphics driver's OpenGL cannot draw the interface.");
        context.SetResourceCacheLimit(PictureBytes);
        Canvases.PaintsInMemory = gl.GetStringS(StringName.Renderer) is { } card && softwareCards.Any(card.Contains);
        surroundings = new Surroundings(context);
    }

    public void Paint((int Width, int Height) window, Action<SKCanvas> paint)
    {
        Resize(window);
        context.ResetContext();
        var canvas = surface!.Canvas;
        canvas.Save();
        canvas.Translate(View.Corner.X, window.Height - View.Corner.Y - View.Size.Y);
        canvas.Scale(View.Size.X / View.CanvasSize.X, View.Size.Y / View.CanvasSize.Y);
        canvas.ClipRect(SKRect.Create(View.CanvasSize.X, View.CanvasSize.Y));
        paint(canvas);
        canvas.Restore();
        surroundings.Paint(surface, size);
        context.Flush();
        context.PurgeUnusedResources(KeptMilliseconds);
        CardState.PutRight(gl);
    }

    public void Dispose()
    {
        surroundings.Dispose();
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
    }

    private void Resize((int Width, int Height) window)
    {
        if (surface is not null && window == size)
            return;
        size = window;
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(size.Width, size.Height, sampleCount: 0, stencilBits: 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }
}
