using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Draws many flat rectangles at once. Each is described by four four-part numbers, which its shader looks up: see quad.glsl. Thousands of copies
/// of one rectangle would need less of this, but drivers begin anew for each copy.
/// </summary>
internal sealed unsafe class QuadBuffer<T> : IDisposable where T : unmanaged
{
    private static readonly int[] corners = [0, 1, 2, 2, 1, 3]; // of the two triangles

    private readonly GL gl;
    private readonly uint array, indices, buffer, texture;
    private int room;

    public QuadBuffer(GL gl)
    {
        this.gl = gl;
        array = gl.GenVertexArray();
        indices = gl.GenBuffer();
        buffer = gl.GenBuffer();
        texture = gl.GenTexture();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BindVertexArray(0);
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Making);
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BindTexture(TextureTarget.TextureBuffer, texture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer);
    }

    public void Draw(ShaderProgram program, ReadOnlySpan<T> quads)
    {
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BufferData(BufferTargetARB.TextureBuffer, quads, BufferUsageARB.StreamDraw);
        gl.ActiveTexture(TextureUnit.Texture0 + (int)Unit.Quads);
        gl.BindTexture(TextureTarget.TextureBuffer, texture);
        program.Use();
        gl.BindVertexArray(array);
        if (quads.Length > room)
            MakeRoom(quads.Length * 2);
        gl.DrawElements(PrimitiveType.Triangles, (uint)(quads.Length * corners.Length), DrawElementsType.UnsignedInt, null);
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(indices);
        gl.DeleteTexture(texture);
        gl.DeleteBuffer(buffer);
    }

    private void MakeRoom(int quads)
    {
        room = quads;
        var numbers = new int[quads * corners.Length];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = i / corners.Length * 4 + corners[i % corners.Length];
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, numbers, BufferUsageARB.StaticDraw);
    }
}
