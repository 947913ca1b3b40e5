using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh on the graphics card.</summary>
internal sealed unsafe class CardMesh : IDisposable
{
    private readonly GL gl;
    private readonly uint array, vertices, indices;
    private readonly bool isSmall;
    private readonly int count, shadowCount;

    public CardMesh(GL gl, MeshData mesh)
    {
        this.gl = gl;
        (count, shadowCount) = (mesh.Indices.Length, mesh.ShadowIndexCount);
        isSmall = mesh.Vertices.Length <= ushort.MaxValue;
        array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        vertices = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BufferData<MeshData.Vertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices, BufferUsageARB.StaticDraw);
        indices = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        if (isSmall)
            gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, Array.ConvertAll(mesh.Indices, static index => (ushort)index), BufferUsageARB.StaticDraw);
        else
            gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.Indices, BufferUsageARB.StaticDraw);
        Attribute(0, 3, VertexAttribPointerType.Float, false, 0);
        Attribute(1, 3, VertexAttribPointerType.Byte, true, 12);
        Attribute(2, 4, VertexAttribPointerType.UnsignedByte, true, 16);
        Attribute(3, 4, VertexAttribPointerType.UnsignedByte, true, 20);
        Attribute(4, 1, VertexAttribPointerType.UnsignedByte, false, 15);
        gl.BindVertexArray(0);
    }

    /// <summary>How many calls it took: none if there is nothing to draw.</summary>
    public int Draw(int copies, bool asShadow = false)
    {
        var sent = asShadow ? shadowCount : count;
        if (sent == 0)
            return 0;
        gl.BindVertexArray(array);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)sent, isSmall ? DrawElementsType.UnsignedShort : DrawElementsType.UnsignedInt, null, (uint)copies);
        return 1;
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(vertices);
        gl.DeleteBuffer(indices);
    }

    private void Attribute(uint place, int size, VertexAttribPointerType type, bool isShare, int offset)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, size, type, isShare, (uint)sizeof(MeshData.Vertex), (void*)offset);
    }
}
