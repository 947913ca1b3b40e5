namespace Game.Tests;

public class ConsoleTests
{
    public ConsoleTests()
    {
        QanConsole.Initialize();
        QanConsole.ClearLogs();
    }

    [Fact]
    public void ARowOfTheSameIsOneEntryAndTheOldestGo()
    {
        Log.Warn("again");
        Log.Warn("again");
        Log.Write("other");
        Log.Warn("again");
        Assert.Equal([2, 1, 1], QanConsole.Logs.Select(static log => log.duplicateCount));
        for (var i = 0; i < QanConsole.MAX_LOG_COUNT; i++)
            Log.Write($"{i}");
        Assert.Equal((QanConsole.MAX_LOG_COUNT, "0"), (QanConsole.Logs.Count, QanConsole.Logs[0].message));
    }

    [Fact]
    public void AllThreadsMayLogWhileItIsReadAndShared()
    {
        Parallel.For(0, 4, thread =>
        {
            for (var i = 0; i < 200; i++)
            {
                Log.Write($"{thread} {i}");
                if (thread == 0)
                    _ = QanConsole.Logs.Count;
            }
        });
        QanConsole.ShareLogs();
        var lines = File.ReadAllLines(System.IO.Path.Combine(System.IO.Path.GetTempPath(), "logs.txt"));
        Assert.Equal((800 * 6, "LOG"), (lines.Length, lines[0]));
    }
}
