using static System.IO.Path;

namespace Engine;

/// <summary>Keeps stored values in a folder so that neither a crash nor a damaged file loses more than the last seconds.</summary>
internal sealed class StoreFile(string folder)
{
    /// <summary>A disk that fails is asked again, so many times, after a little while.</summary>
    private const int Tries = 5, WaitMilliseconds = 100;

    private readonly string current = Combine(folder, "game.txt");
    private readonly string last = Combine(folder, "game-before.txt");
    private readonly string next = Combine(folder, "game-next.txt");
    private readonly string damaged = Combine(folder, "game-damaged.txt");

    /// <summary>As it was when the game was last started: for whoever has to make good a mistake of the game itself.</summary>
    private readonly string atStart = Combine(folder, "game-at-start.txt");
    private readonly MemoryStream text = new();
    private bool isStartKept;
    private volatile bool hasFailed;

    /// <summary>The last try to write came to nothing.</summary>
    public bool HasFailed => hasFailed;

    /// <summary>The newest whole state. Throws if the disk does not let it be read: that is no damage, and nothing is touched.</summary>
    public Dictionary<string, StoredValue> Read()
    {
        if (Read(next, out _) is { } newest) // a power cut came before it could take its place
            return newest;
        if (Read(current, out var isThere) is { } values)
            return values;
        var before = Read(last, out _) ?? Read(atStart, out _);
        if (isThere)
            Log.Warn($"The saved game was damaged. It is kept as {PutAside()}, and {(before is null ? "a new one begins" : "the one before it is used")}.");
        return before ?? [];
    }

    /// <summary>The present file is whole at every moment: the new one takes its place when all of it is on the disk.</summary>
    public void Write(KeyValuePair<string, StoredValue>[] values)
    {
        try
        {
            Directory.CreateDirectory(folder);
            StoreText.Write(values, text);
            using (var file = new FileStream(next, FileMode.Create))
                text.WriteTo(file);
            Disk.Flush(next);
            if (File.Exists(current))
                KeepPresent();
            isStartKept = true;
            File.Move(next, current, overwrite: true);
            Disk.Flush(folder);
            hasFailed = false;
        }
        catch (Exception error)
        {
            if (!hasFailed)
                Log.Error($"The game cannot be saved in {folder}. It goes on trying.", error);
            hasFailed = true;
        }
    }

    /// <summary>For the last chance: a disk may refuse once and take it then.</summary>
    public void WriteAtLast(KeyValuePair<string, StoredValue>[] values)
    {
        for (var tries = 1; hasFailed && tries < Tries; tries++)
        {
            Thread.Sleep(WaitMilliseconds);
            Write(values);
        }
    }

    private void KeepPresent()
    {
        if (!isStartKept)
            File.Copy(current, atStart, overwrite: true);
        File.Copy(current, last, overwrite: true);
    }

    private string PutAside()
    {
        try
        {
            File.Move(current, damaged, overwrite: true);
            return damaged;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return current;
        }
    }

    /// <summary>Null for a file that is missing or damaged.</summary>
    private static Dictionary<string, StoredValue>? Read(string path, out bool isThere)
    {
        isThere = true;
        for (var tries = 1; ; tries++)
        {
            try
            {
                return StoreText.Read(File.ReadAllBytes(path));
            }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException)
            {
                isThere = false;
                return null;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (tries == Tries)
                    throw new IOException($"The saved game cannot be read, and was left as it is. {error.Message}.");
                Thread.Sleep(WaitMilliseconds);
            }
        }
    }
}
