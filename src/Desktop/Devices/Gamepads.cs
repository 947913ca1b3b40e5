using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>They only rumble: the game is steered by touch, mouse and keys.</summary>
internal sealed unsafe class Gamepads
{
    private readonly Dictionary<SDL_JoystickID, nint> open = [];

    public void Open(SDL_JoystickID id)
    {
        var gamepad = SDL_OpenGamepad(id);
        if (gamepad is not null)
            open[id] = (nint)gamepad;
    }

    public void Close(SDL_JoystickID id)
    {
        if (open.Remove(id, out var gamepad))
            SDL_CloseGamepad((SDL_Gamepad*)gamepad);
    }

    public void Rumble(float strength, float seconds)
    {
        var power = (ushort)(strength * ushort.MaxValue);
        foreach (var gamepad in open.Values)
            SDL_RumbleGamepad((SDL_Gamepad*)gamepad, power, power, (uint)(seconds * 1000));
    }
}
