using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Sends all flat pictures of a view to the graphics card, which draws them in one call.</summary>
internal sealed unsafe class PuffDrawer : IDisposable
{
    private readonly GL gl;
    private readonly uint array, buffer;
    private readonly Puffs puffs = new();

    public PuffDrawer(GL gl)
    {
        this.gl = gl;
        array = gl.GenVertexArray();
        buffer = gl.GenBuffer();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        for (uint place = 0; place < 4; place++)
        {
            gl.EnableVertexAttribArray(place);
            gl.VertexAttribPointer(place, 4, VertexAttribPointerType.Float, false, (uint)sizeof(PuffQuad), (void*)(place * sizeof(Vector4)));
            gl.VertexAttribDivisor(place, 1);
        }
        gl.BindVertexArray(0);
    }

    public void Gather(in Sight sight, uint layers)
    {
        puffs.Begin(sight.Eye, sight.Right, sight.Up, sight.Forward);
        ParticleField.AddTo(puffs, layers);
        FlatThing.AddTo(puffs, layers);
    }

    /// <summary>How many calls it took.</summary>
    public int Draw(ShaderProgram program)
    {
        if (puffs.Count == 0)
            return 0;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, puffs.Ordered(), BufferUsageARB.StreamDraw);
        program.Use();
        gl.BindVertexArray(array);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)puffs.Count);
        return 1;
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(buffer);
    }
}
