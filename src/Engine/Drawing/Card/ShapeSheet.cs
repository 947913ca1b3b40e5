using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// The shapes of all puffs, drawn once below the cells of the atlas. It takes several times as long to work them out at each pixel of a picture.
/// </summary>
internal sealed class ShapeSheet : IDisposable
{
    public const int Height = ShapeSize * 4;

    private const int ShapeSize = 128;

    /// <summary>Cosine of the angle by which a camera must look another way for its smoke to be lit anew.</summary>
    private const float SameView = 0.995f;

    private readonly GL gl;
    private readonly ShaderProgram program;
    private readonly uint frame, blank;
    private Light? light;
    private Vector3 up;

    public ShapeSheet(GL gl, uint atlas)
    {
        this.gl = gl;
        program = new ShaderProgram(gl, ["screen.vert"], ["puff", "shapes", "shapesheet.frag"], Sizes);
        blank = gl.GenVertexArray();
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, atlas, 0);
    }

    /// <summary>For the shaders that draw or read it.</summary>
    public static string[] Sizes { get; } = [$"ATLAS {Atlas.Size}", $"SHAPE {ShapeSize}", $"SHAPES {Height}"];

    /// <summary>Smoke is lit like the land that it drifts over, from where the sun stands for this camera. Leaves another picture bound.</summary>
    public void Fit(Light wanted, in Sight sight)
    {
        if (light == wanted && Vector3.Dot(up, sight.Up) > SameView)
            return;
        light = wanted;
        up = sight.Up;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.Viewport(0, Atlas.Size, Atlas.Size, Height);
        program.Use();
        gl.BindVertexArray(blank);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    public void Dispose()
    {
        program.Dispose();
        gl.DeleteFramebuffer(frame);
        gl.DeleteVertexArray(blank);
    }
}
