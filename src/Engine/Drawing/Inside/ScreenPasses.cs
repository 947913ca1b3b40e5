using Silk.NET.OpenGL;

namespace Engine;

/// <summary>What is done to a whole picture: shade in creases, glow of bright things, grading, smooth edges.</summary>
internal sealed class ScreenPasses : IDisposable
{
    /// <summary>By the names of their shaders, beginning small.</summary>
    private enum Pass { Crease, Multiply, Bright, Blur, Grade, Smooth }

    private readonly GL gl;
    private readonly uint blank;
    private readonly ShaderProgram?[] programs = new ShaderProgram?[(int)Pass.Smooth + 1];
    private readonly Target crease;
    private readonly Target[] small, tiny;

    public ScreenPasses(GL gl, int width, int height)
    {
        this.gl = gl;
        blank = gl.GenVertexArray();
        crease = new Target(gl, width / 2, height / 2, InternalFormat.Rgba8);
        small = [Part(4), Part(4)];
        tiny = [Part(16), Part(16)];

        Target Part(int share) => new(gl, width / share, height / share, InternalFormat.Rgba16f);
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
        Draw(crease, Use(Pass.Crease).Set("spread", spread).Set("aspect", (float)picture.Width / picture.Height));
        Bind(Unit.Picture, crease.Colour);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero);
        Draw(picture, Use(Pass.Multiply));
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>From light to a picture as seen.</summary>
    public void Grade(Target from, Target to)
    {
        Bind(Unit.Picture, from.Colour);
        Draw(small[0], Use(Pass.Bright));
        Blur(small);
        Bind(Unit.Picture, small[0].Colour);
        Draw(tiny[0], Use(Pass.Bright));
        Blur(tiny);
        Blur(tiny);
        Bind(Unit.Picture, from.Colour);
        Bind(Unit.Glow, small[0].Colour);
        Bind(Unit.WideGlow, tiny[0].Colour);
        Draw(to, Use(Pass.Grade));
    }

    /// <summary>Into whatever is bound, with softer edges.</summary>
    public void Smooth(Target from)
    {
        Bind(Unit.Picture, from.Colour);
        Use(Pass.Smooth);
        Draw();
    }

    public void Dispose()
    {
        foreach (var program in programs)
            program?.Dispose();
        foreach (var target in (Target[])[crease, .. small, .. tiny])
            target.Dispose();
        gl.DeleteVertexArray(blank);
    }

    private ShaderProgram Use(Pass pass) =>
        (programs[(int)pass] ??= new ShaderProgram(gl, ["screen.vert"], ["grade", $"{pass.ToString().ToLowerInvariant()}.frag"])).Use();

    private void Blur(Target[] pair)
    {
        Bind(Unit.Picture, pair[0].Colour);
        Draw(pair[1], Use(Pass.Blur).Set("way", Vector2.UnitX));
        Bind(Unit.Picture, pair[1].Colour);
        Draw(pair[0], Use(Pass.Blur).Set("way", Vector2.UnitY));
    }

    private void Draw(Target into, ShaderProgram _)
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
