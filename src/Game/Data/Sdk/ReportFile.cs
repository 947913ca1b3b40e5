namespace Game;

/// <summary>Reports as lines of a file. It begins anew when it has grown large.</summary>
internal sealed class ReportFile : IDisposable
{
    private const long LargestFile = 4 << 20;

    private readonly StreamWriter lines;
    private bool hasFailed;

    private ReportFile(StreamWriter lines)
    {
        this.lines = lines;
        AppDomain.CurrentDomain.ProcessExit += Flush;
    }

    /// <summary>Null where nothing can be written: the game goes on without.</summary>
    public static ReportFile? Open(string path)
    {
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            var isLarge = new FileInfo(path) is { Exists: true, Length: > LargestFile };
            return new ReportFile(new StreamWriter(path, append: !isLarge));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Reports are not written. {error.Message}");
            return null;
        }
    }

    public void Add(in SdkReport report) => Try(static (lines, text) => lines.WriteLine(text), $"{QanDateTime.Now:s} {report}");

    public void Dispose()
    {
        AppDomain.CurrentDomain.ProcessExit -= Flush;
        Try(static (lines, _) => lines.Dispose());
    }

    private void Flush(object? sender, EventArgs end) => Try(static (lines, _) => lines.Flush());

    /// <summary>Money changes hands around a report: a full disk must not stop it half-way.</summary>
    private void Try(Action<StreamWriter, string> write, string text = "")
    {
        try
        {
            write(lines, text);
        }
        catch (IOException error)
        {
            if (!hasFailed)
                Log.Warn($"Reports are not written. {error.Message}");
            hasFailed = true;
        }
    }
}
