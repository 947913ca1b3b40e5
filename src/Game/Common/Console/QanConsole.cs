namespace Game;

/// <summary>Keeps what the engine logs, for testers without a terminal. Lines come from any thread.</summary>
public static class QanConsole
{
    public const int MAX_LOG_COUNT = 1000;

    private const int MostKept = 20_000;

    private static readonly Lock access = new();
    private static readonly List<Log> logs = [];
    private static readonly Queue<Log> notCollapsedLogs = [];

    static QanConsole() => Engine.Log.Written += Take;

    /// <summary>The latest entries, oldest first; the same one several times in a row counts as one.</summary>
    public static List<Log> Logs
    {
        get
        {
            lock (access)
                return [.. logs];
        }
    }

    /// <summary>From now on it listens.</summary>
    public static void Initialize() { }

    /// <summary>Writes everything to a file and shows it to the tester.</summary>
    public static void ShareLogs()
    {
        var path = System.IO.Path.Combine(System.IO.Path.GetTempPath(), "logs.txt");
        lock (access)
            File.WriteAllLines(path, notCollapsedLogs.SelectMany(static log => (string[])[NameOf(log), log.message, log.stackTrace, "", "", ""]));
        Device.ShowFile(path);
    }

    public static void ClearLogs()
    {
        lock (access)
        {
            logs.Clear();
            notCollapsedLogs.Clear();
        }
    }

    private static void Take(LogLine line)
    {
        var log = new Log(line.Text, line.Stack, line.Kind) { isException = line.IsException };
        lock (access)
        {
            if (logs.Count > 0 && logs[^1].Equals(log))
                logs[^1].duplicateCount++;
            else
                logs.Add(log);
            if (logs.Count > MAX_LOG_COUNT)
                logs.RemoveAt(0);
            if (notCollapsedLogs.Count == MostKept)
                notCollapsedLogs.Dequeue();
            notCollapsedLogs.Enqueue(log);
        }
    }

    private static string NameOf(Log log) => log.type switch
    {
        LogKind.Error => log.isException ? "EXCEPTION" : "ERROR",
        LogKind.Warning => "WARNING",
        _ => "LOG",
    };

    /// <summary>One entry.</summary>
    public sealed class Log(string message, string stackTrace, LogKind type)
    {
        /// <summary>Letters that a text on the screen can bear.</summary>
        public const int MAX_MESSAGE_LENGTH = 16382;

        public readonly string message = message, stackTrace = stackTrace;
        public readonly LogKind type = type;
        public bool isException;
        public int duplicateCount = 1;

        /// <summary>However often it came.</summary>
        public bool Equals(Log log) => (message, stackTrace, type) == (log.message, log.stackTrace, log.type);

        public string GetTruncatedMessage() => Truncate(message);
        public string GetTruncatedStackTrace() => Truncate(stackTrace);

        private static string Truncate(string text) => text.Length <= MAX_MESSAGE_LENGTH ? text : text[..MAX_MESSAGE_LENGTH];
    }
}
