using static SDL.SDL3;

namespace Desktop;

internal sealed class DesktopDevice(DesktopWindow window, Gamepads gamepads, Action restart, Action quit) : IDevice
{
    public bool CanRumble => gamepads.AreThere;

    public bool IsFullScreen
    {
        get => window.IsFullScreen;
        set => window.IsFullScreen = value;
    }

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void Rumble(float strength, float seconds) => gamepads.Rumble(strength, seconds);

    public void OpenPage(Uri page) => Open(page);

    public void ShowFile(string path) => Open(new Uri(Path.GetDirectoryName(Path.GetFullPath(path))!));

    public void Restart() => restart();

    public void Quit() => quit();

    private static void Open(Uri place)
    {
        if (!SDL_OpenURL(place.AbsoluteUri))
            Log.Warn($"{place} could not be opened: {SDL_GetError()}.");
    }
}
