using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// Where the processor draws, the graphics driver asks for much memory in each picture and gives it back. Linux would take it away and clear it
/// anew each time, which took as long as the drawing.
/// </summary>
internal static partial class DriverMemory
{
    private const int TrimThreshold = -1, MapThreshold = -3; // as mallopt knows them
    private const int MostBytes = 512 << 20, LargestPiece = 32 << 20;

    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = SetOption(TrimThreshold, MostBytes);
            _ = SetOption(MapThreshold, LargestPiece);
        }
        catch (EntryPointNotFoundException)
        {
            // Small C libraries have no such choice.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
