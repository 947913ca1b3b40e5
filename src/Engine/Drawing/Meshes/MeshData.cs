using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A finished mesh as the graphics card takes it.</summary>
internal sealed class MeshData : IPiece<MeshData>
{
    /// <summary>24 bytes. The attributes of solid.vert.glsl in their order.</summary>
    [StructLayout(LayoutKind.Sequential, Pack = 1)]
    public struct Vertex
    {
        public Vector3 Position;
        public sbyte NormalX, NormalY, NormalZ;

        /// <summary>Eighths of a band from −16 on; 0 where there are none.</summary>
        public byte Band;
        public byte Red, Green, Blue, Part;
        public byte Bone, Gloss, Glow, Light;

        public Vector3 Normal
        {
            readonly get => new Vector3(NormalX, NormalY, NormalZ) / 127;
            set => (NormalX, NormalY, NormalZ) = ((sbyte)MathF.Round(value.X * 127), (sbyte)MathF.Round(value.Y * 127), (sbyte)MathF.Round(value.Z * 127));
        }
    }

    public MeshData(Vertex[] vertices, int[] indices, int shadowIndexCount)
    {
        Vertices = vertices;
        Indices = indices;
        ShadowIndexCount = shadowIndexCount;
        Low = new Vector3(float.MaxValue);
        High = new Vector3(float.MinValue);
        foreach (ref readonly var vertex in vertices.AsSpan())
            (Low, High) = (Vector3.Min(Low, vertex.Position), Vector3.Max(High, vertex.Position));
    }

    public MeshData(MeshBuilder mesh)
    {
        (Low, High) = mesh.Bounds;
        Vertices = new Vertex[mesh.Corners.Count];
        for (var i = 0; i < Vertices.Length; i++)
            Vertices[i] = Pack(mesh.Corners[i]);
        Indices = new int[mesh.Triangles.Count];
        ShadowIndexCount = Sort(mesh, isTrifle: false, 0);
        Sort(mesh, isTrifle: true, ShadowIndexCount);
    }

    public Vertex[] Vertices { get; }
    public int[] Indices { get; }

    /// <summary>Trifles stand at the end, so that the shadow map can leave them out.</summary>
    public int ShadowIndexCount { get; }

    public Vector3 Low { get; }
    public Vector3 High { get; }

    public static MeshData Read(BinaryReader from)
    {
        var vertices = new Vertex[from.ReadInt32()];
        var indices = new int[from.ReadInt32()];
        var shadowIndexCount = from.ReadInt32();
        from.ReadExactly(MemoryMarshal.AsBytes(vertices.AsSpan()));
        from.ReadExactly(MemoryMarshal.AsBytes(indices.AsSpan()));
        return new MeshData(vertices, indices, shadowIndexCount);
    }

    public void Write(BinaryWriter to)
    {
        to.Write(Vertices.Length);
        to.Write(Indices.Length);
        to.Write(ShadowIndexCount);
        to.Write(MemoryMarshal.AsBytes(Vertices.AsSpan()));
        to.Write(MemoryMarshal.AsBytes(Indices.AsSpan()));
    }

    /// <summary>Mean brightness of a part as it was painted, which another paint takes over.</summary>
    public float BrightnessOf(int part)
    {
        var (sum, count) = (0f, 0);
        foreach (ref readonly var vertex in Vertices.AsSpan())
        {
            if (vertex.Part != part)
                continue;
            sum += 0.299f * vertex.Red + 0.587f * vertex.Green + 0.114f * vertex.Blue;
            count++;
        }
        return count == 0 ? 1 : MathF.Max(sum / count / 255, 0.05f);
    }

    private int Sort(MeshBuilder mesh, bool isTrifle, int end)
    {
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
        {
            if (mesh.Corners[mesh.Triangles[i]].IsTrifle != isTrifle)
                continue;
            for (var corner = 0; corner < 3; corner++)
                Indices[end++] = mesh.Triangles[i + corner];
        }
        return end;
    }

    private static Vertex Pack(in Corner corner) => new()
    {
        Position = corner.Position,
        Normal = corner.Normal,
        Band = corner.Band is { } band ? (byte)Math.Clamp(128 + band * 8, 1, 255) : (byte)0,
        Red = Byte(corner.Paint.Rgb.X),
        Green = Byte(corner.Paint.Rgb.Y),
        Blue = Byte(corner.Paint.Rgb.Z),
        Part = corner.Part,
        Bone = corner.Bone,
        Gloss = Byte(corner.Paint.Gloss),
        Glow = Byte(corner.Paint.Glow),
        Light = Byte(corner.Light),
    };

    private static byte Byte(float share) => (byte)Math.Clamp(share * 255 + 0.5f, 0, 255);
}
