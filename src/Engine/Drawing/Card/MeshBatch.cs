using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Meshes that are drawn together, one copy each: towers, vehicles and the squad, or pieces of land.</summary>
internal sealed unsafe class MeshBatch(GL gl)
{
    private readonly List<uint> counts = [];
    private readonly List<nint> places = [];
    private readonly List<int> firstVertices = [];

    public int Count => counts.Count;

    public void Add(in StoredMesh mesh, bool asShadow = false)
    {
        counts.Add((uint)(asShadow ? mesh.ShadowCount : mesh.Count));
        places.Add(mesh.FirstIndex * sizeof(int));
        firstVertices.Add(mesh.FirstVertex);
    }

    public void Draw()
    {
        fixed (uint* count = CollectionsMarshal.AsSpan(counts))
        fixed (nint* place = CollectionsMarshal.AsSpan(places))
        fixed (int* firstVertex = CollectionsMarshal.AsSpan(firstVertices))
            gl.MultiDrawElementsBaseVertex(PrimitiveType.Triangles, count, DrawElementsType.UnsignedInt, (void**)place, (uint)counts.Count, firstVertex);
        counts.Clear();
        places.Clear();
        firstVertices.Clear();
    }
}
