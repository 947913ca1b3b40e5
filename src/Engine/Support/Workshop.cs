using System.Reflection;
using static System.IO.Path;

namespace Engine;

/// <summary>Where things are made that take long and are the same at every start: once for each build of the game, if it has a file to keep them in.</summary>
public static class Workshop
{
    private const string FileName = "workshop.bin";

    private static PieceFile? kept;

    /// <summary>Keeps everything in this folder from now on, if it can be written to.</summary>
    public static void Open(Assembly content, string folder)
    {
        var build = $"{typeof(Workshop).Module.ModuleVersionId} {content.ManifestModule.ModuleVersionId}";
        kept?.Dispose();
        kept = PieceFile.Open(Combine(folder, FileName), build);
    }

    /// <summary>Everything is made anew from now on.</summary>
    internal static void Close() => kept?.Dispose();

    /// <summary>No two things may have the same name. From any thread.</summary>
    internal static T Make<T>(string name, Func<T> make) where T : IPiece<T>
    {
        if (kept is null)
            return make();
        if (kept.Find(name) is { } known)
            return T.Read(new BinaryReader(new MemoryStream(known)));
        var piece = make();
        var bytes = new MemoryStream();
        piece.Write(new BinaryWriter(bytes));
        kept.Add(name, bytes.GetBuffer().AsSpan(0, (int)bytes.Length));
        return piece;
    }
}
