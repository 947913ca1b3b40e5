using System.Text;
using static System.IO.Path;

namespace Engine;

/// <summary>Keeps stored values in a folder so that neither a crash nor a damaged file loses more than the last seconds.</summary>
internal sealed class StoreFile(string folder)
{
    private readonly string current = Combine(folder, "game.txt");
    private readonly string last = Combine(folder, "game-before.txt");
    private readonly string next = Combine(folder, "game-next.txt");
    private readonly string damaged = Combine(folder, "game-damaged.txt");
    private bool hasFailed;

    public Dictionary<string, object> Read()
    {
        if (!File.Exists(current))
            return Read(last) ?? [];
        if (Read(current) is { } values)
            return values;
        File.Move(current, damaged, overwrite: true);
        Log.Warn($"The saved game was damaged. It was put aside as {damaged}, and the one before it is used.");
        return Read(last) ?? [];
    }

    /// <summary>The present file is whole at every moment: the new one takes its place when all of it is on the disk.</summary>
    public void Write(string text)
    {
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = new FileStream(next, FileMode.Create))
            {
                file.Write(Encoding.UTF8.GetBytes(text));
                file.Flush(flushToDisk: true);
            }
            if (File.Exists(current))
                File.Copy(current, last, overwrite: true);
            File.Move(next, current, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!hasFailed)
                Log.Error($"The game cannot be saved in {folder}.", error);
            hasFailed = true;
        }
    }

    private static Dictionary<string, object>? Read(string path) => File.Exists(path) ? StoreText.Read(File.ReadAllText(path)) : null;
}
