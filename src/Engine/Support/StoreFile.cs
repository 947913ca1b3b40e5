using static System.IO.Path;

namespace Engine;

/// <summary>Keeps stored values in a folder so that neither a crash nor a damaged file loses more than the last seconds.</summary>
internal sealed class StoreFile(string folder)
{
    private readonly string current = Combine(folder, "game.txt");
    private readonly string last = Combine(folder, "game-before.txt");
    private readonly string next = Combine(folder, "game-next.txt");
    private readonly string damaged = Combine(folder, "game-damaged.txt");
    private readonly MemoryStream text = new();
    private volatile bool hasFailed;

    /// <summary>The last try to write came to nothing.</summary>
    public bool HasFailed => hasFailed;

    public Dictionary<string, StoredValue> Read()
    {
        if (!File.Exists(current))
            return Read(last) ?? [];
        if (Read(current) is { } values)
            return values;
        var before = Read(last);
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
            {
                text.WriteTo(file);
                file.Flush(flushToDisk: true);
            }
            if (File.Exists(current))
                File.Copy(current, last, overwrite: true);
            File.Move(next, current, overwrite: true);
            hasFailed = false;
        }
        catch (Exception error)
        {
            if (!hasFailed)
                Log.Error($"The game cannot be saved in {folder}. It goes on trying.", error);
            hasFailed = true;
        }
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

    /// <summary>Null for a file that is missing, damaged or out of reach.</summary>
    private static Dictionary<string, StoredValue>? Read(string path)
    {
        try
        {
            return File.Exists(path) ? StoreText.Read(File.ReadAllBytes(path)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
