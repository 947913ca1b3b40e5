using static SDL.SDL3;

namespace Desktop;

internal sealed class DesktopDevice(Gamepads gamepads, Action restart) : IDevice
{
    public bool CanRumble => gamepads.AreThere;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void Rumble(float strength, float seconds) => gamepads.Rumble(strength, seconds);

    public void OpenPage(Uri page) => Open(page);

    public void ShowFile(string path) => Open(new Uri(Path.GetDirectoryName(Path.GetFullPath(path))!));

    public void Restart() => restart();

    private static void Open(Uri place)
    {
        if (!SDL_OpenURL(place.AbsoluteUri))
            Log.Warn($"{place} could not be opened: {SDL_GetError()}.");
    }
}
