using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>Writes what is heard to a WAV file, for whoever wants to listen, measure or compare.</summary>
public sealed class WaveFile : IDisposable
{
    private const int HeadBytes = 44, Sides = 2, BytesPerSample = sizeof(short);

    private readonly FileStream file;
    private byte[] bytes = [];

    public WaveFile(string path)
    {
        file = File.Create(path);
        file.Write(new byte[HeadBytes]);
    }

    /// <summary>Left, right, left, right.</summary>
    public void Write(ReadOnlySpan<float> stereo)
    {
        if (bytes.Length < stereo.Length * BytesPerSample)
            bytes = new byte[stereo.Length * BytesPerSample];
        for (var i = 0; i < stereo.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * BytesPerSample), (short)MathF.Round(Math.Clamp(stereo[i], -1, 1) * short.MaxValue));
        file.Write(bytes, 0, stereo.Length * BytesPerSample);
    }

    /// <summary>Only now the length is known that the file begins with.</summary>
    public void Dispose()
    {
        var length = (int)file.Length;
        file.Position = 0;
        using var head = new BinaryWriter(file);
        head.Write(Encoding.ASCII.GetBytes("RIFF"));
        head.Write(length - 8);
        head.Write(Encoding.ASCII.GetBytes("WAVEfmt "));
        head.Write(16);
        head.Write((short)1); // whole numbers
        head.Write((short)Sides);
        head.Write(Mixer.Rate);
        head.Write(Mixer.Rate * Sides * BytesPerSample);
        head.Write((short)(Sides * BytesPerSample));
        head.Write((short)(BytesPerSample * 8));
        head.Write(Encoding.ASCII.GetBytes("data"));
        head.Write(length - HeadBytes);
    }
}
