using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws many flat rectangles at once. Each is described by a row of four-part numbers, which its shader gets one by one.</summary>
internal sealed unsafe class QuadBuffer<T> : IDisposable where T : unmanaged
{
    private readonly GL gl;
    private readonly uint array, buffer;

    public QuadBuffer(GL gl)
    {
        this.gl = gl;
        array = gl.GenVertexArray();
        buffer = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        for (var place = 0; place < sizeof(T) / sizeof(Vector4); place++)
        {
            gl.EnableVertexAttribArray((uint)place);
            gl.VertexAttribPointer((uint)place, 4, VertexAttribPointerType.Float, false, (uint)sizeof(T), (void*)(place * sizeof(Vector4)));
            gl.VertexAttribDivisor((uint)place, 1);
        }
        gl.BindVertexArray(0);
    }

    public void Draw(ShaderProgram program, ReadOnlySpan<T> quads)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, quads, BufferUsageARB.StreamDraw);
        program.Use();
        gl.BindVertexArray(array);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)quads.Length);
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(buffer);
    }
}
