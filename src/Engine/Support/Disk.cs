using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Sees to it that what was written survives a power cut. The library's own flush passes over errors, and knows no folders.</summary>
internal static partial class Disk
{
    private const int NotForThisKind = 22; // EINVAL: some file systems have nothing to flush

    /// <summary>A file or a folder. Throws if the disk refuses.</summary>
    public static void Flush(string path)
    {
        if (OperatingSystem.IsWindows())
        {
            FlushOnWindows(path);
            return;
        }
        var file = Open(path, 0);
        if (file < 0)
            throw Refusal(path);
        try
        {
            if (Sync(file) < 0 && Marshal.GetLastPInvokeError() != NotForThisKind)
                throw Refusal(path);
        }
        finally
        {
            _ = Close(file);
        }
    }

    /// <summary>There, folders look after themselves.</summary>
    private static void FlushOnWindows(string path)
    {
        if (!File.Exists(path))
            return;
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.ReadWrite);
        RandomAccess.FlushToDisk(file);
    }

    private static IOException Refusal(string path) => new($"{path} does not reach the disk: {Marshal.GetLastPInvokeErrorMessage()}.");

    [LibraryImport("libc", EntryPoint = "open", SetLastError = true, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Open(string path, int flags);

    [LibraryImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static partial int Sync(int file);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int Close(int file);
}
