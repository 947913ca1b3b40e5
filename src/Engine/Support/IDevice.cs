namespace Engine;

/// <summary>What the machine around the game can do. See <see cref="Device"/>.</summary>
public interface IDevice
{
    bool CanRumble { get; }

    bool IsFullScreen { get; set; }

    /// <summary>Text that was copied here or in another program.</summary>
    string Clipboard { get; set; }

    void Rumble(float strength, float seconds);
    void OpenPage(Uri page);
    void ShowFile(string path);
    void Restart();
    void Quit();
}
