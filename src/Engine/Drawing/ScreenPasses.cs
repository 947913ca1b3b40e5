using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What is done to a whole picture: shade in creases, glow of bright things, grading, smooth edges.</summary>
internal sealed class ScreenPasses : IDisposable
{
    private readonly GL gl;
    private readonly uint blank;
    private readonly ShaderProgram creases, multiply, bright, blur, grade, smooth;
    private readonly Target crease;
    private readonly Target[] small, tiny;

    public ScreenPasses(GL gl, int width, int height)
    {
        this.gl = gl;
        blank = gl.GenVertexArray();
        creases = Program("crease.frag");
        multiply = Program("multiply.frag");
        bright = Program("bright.frag");
        blur = Program("blur.frag");
        grade = Program("grade", "grade.frag");
        smooth = Program("smooth.frag");
        crease = new Target(gl, width / 2, height / 2, InternalFormat.Rgba8);
        small = [Part(4), Part(4)];
        tiny = [Part(16), Part(16)];

        Target Part(int share) => new(gl, width / share, height / share, InternalFormat.Rgba16f);
        ShaderProgram Program(params string[] fragment) => new(gl, ["screen.vert"], fragment);
    }

    public int DrawCalls { get; private set; }

    public void Begin()
    {
        DrawCalls = 0;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>Darkens the picture where things stand close. The spread is the size of a metre, seen from a metre away, in heights of the picture.</summary>
    public void ShadeCreases(Target picture, float spread)
    {
        Bind(Unit.Depth, picture.Depth);
        Pass(crease, creases.Use().Set("spread", spread).Set("aspect", (float)picture.Width / picture.Height));
        Bind(Unit.Picture, crease.Colour);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero);
        Pass(picture, multiply.Use());
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>From light to a picture as seen.</summary>
    public void Grade(Target from, Target to)
    {
        Bind(Unit.Picture, from.Colour);
        Pass(small[0], bright.Use());
        Blur(small);
        Bind(Unit.Picture, small[0].Colour);
        Pass(tiny[0], bright.Use());
        Blur(tiny);
        Blur(tiny);
        Bind(Unit.Picture, from.Colour);
        Bind(Unit.Glow, small[0].Colour);
        Bind(Unit.WideGlow, tiny[0].Colour);
        Pass(to, grade.Use());
    }

    /// <summary>Into whatever is bound, with softer edges.</summary>
    public void Smooth(Target from)
    {
        Bind(Unit.Picture, from.Colour);
        smooth.Use();
        Draw();
    }

    public void Dispose()
    {
        foreach (var program in (ShaderProgram[])[creases, multiply, bright, blur, grade, smooth])
            program.Dispose();
        foreach (var target in (Target[])[crease, .. small, .. tiny])
            target.Dispose();
        gl.DeleteVertexArray(blank);
    }

    private void Blur(Target[] pair)
    {
        Bind(Unit.Picture, pair[0].Colour);
        Pass(pair[1], blur.Use().Set("way", Vector2.UnitX));
        Bind(Unit.Picture, pair[1].Colour);
        Pass(pair[0], blur.Use().Set("way", Vector2.UnitY));
    }

    private void Pass(Target into, ShaderProgram _)
    {
        into.Begin();
        Draw();
    }

    private void Draw()
    {
        gl.BindVertexArray(blank);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;
    }

    private void Bind(Unit unit, uint texture)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + (int)unit);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }
}
