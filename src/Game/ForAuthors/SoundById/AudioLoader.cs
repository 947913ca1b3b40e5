namespace Game;

/// <summary>Finds content by the path under which it was authored.</summary>
public static class AudioLoader
{
    public const string CHUNK_PRE_PATH = "Assets/Resources/", MP3_EXTENSION = ".mp3", WAV_EXTENSION = ".wav";

    public static string PrepareObjectPath(string path) => path.Replace(CHUNK_PRE_PATH, "").Replace(MP3_EXTENSION, "").Replace(WAV_EXTENSION, "");

    public static T? LoadObject<T>(string path) where T : class, IAsset => Assets.Find<T>(PrepareObjectPath(path));
}
