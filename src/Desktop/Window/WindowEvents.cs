using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Tells the game what happens to its window: fingers, mouse, keys, size, and whether anybody can see it.</summary>
internal sealed unsafe class WindowEvents(DesktopWindow window, Gamepads gamepads)
{
    private const int MouseTouch = 0, HiddenWaitMilliseconds = 100;

    private readonly List<SDL_FingerID> fingers = [];
    private bool takesText;

    public bool IsClosed { get; private set; }

    /// <summary>Sleeps while the game is paused, for nobody sees it.</summary>
    public void Pump()
    {
        if (takesText != Keys.TakesText)
            window.TakeText(takesText = Keys.TakesText);
        SDL_Event news;
        if (App.IsPaused && SDL_WaitEventTimeout(&news, HiddenWaitMilliseconds))
            Take(news);
        while (SDL_PollEvent(&news))
            Take(news);
    }

    private void Take(in SDL_Event news)
    {
        switch (news.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                IsClosed = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                LoseInput();
                App.Pause();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                App.Resume();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                LoseInput();
                Device.LoseFocus();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Device.GainFocus();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Touches.LoseMouse();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Touches.Move(MouseTouch, Point(news.motion.x, news.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when news.button.button == SDL_BUTTON_LEFT:
                Touches.Press(MouseTouch, Point(news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when news.button.button == SDL_BUTTON_LEFT:
                Touches.Release(MouseTouch, Point(news.button.x, news.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Touches.Turn(new Vector2(news.wheel.x, news.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                TakeFinger(news.Type, news.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsForFullScreen(news.key):
                window.IsFullScreen = !window.IsFullScreen;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                if (KeyMap.Find(news.key.scancode) is { } key)
                    Take(key, news.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keys.Type(news.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION:
                gamepads.Steer(news.gaxis.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (Gamepads.KeyOf(news.gbutton.Button) is { } meant)
                    Keys.Set(meant, news.gbutton.down);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                gamepads.Open(news.gdevice.which);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                gamepads.Close(news.gdevice.which);
                break;
        }
    }

    private static void Take(Key key, in SDL_KeyboardEvent news)
    {
        if (news.repeat)
            Keys.Repeat(key);
        else
            Keys.Set(key, news.down);
    }

    private static bool IsForFullScreen(in SDL_KeyboardEvent key) => !key.repeat
        && (key.scancode == SDL_Scancode.SDL_SCANCODE_F11 || key.scancode == SDL_Scancode.SDL_SCANCODE_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    /// <summary>What is lifted from now on, another window hears of.</summary>
    private static void LoseInput()
    {
        Touches.LoseAll();
        Keys.ReleaseAll();
    }

    /// <summary>Fingers get the numbers from 1 on, the lowest free one first.</summary>
    private void TakeFinger(SDL_EventType type, in SDL_TouchFingerEvent finger)
    {
        if (SDL_GetTouchDeviceType(finger.touchID) != SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT)
            return; // a touchpad moves the mouse, it does not touch the picture
        var point = View.FromWindow(new Vector2(finger.x, finger.y) * View.Size);
        var place = fingers.IndexOf(finger.fingerID);
        if (type == SDL_EventType.SDL_EVENT_FINGER_DOWN)
        {
            if (place < 0)
                place = Keep(finger.fingerID);
            Touches.Press(place + 1, point);
        }
        else if (place < 0)
            return;
        else if (type == SDL_EventType.SDL_EVENT_FINGER_MOTION)
            Touches.Move(place + 1, point);
        else
        {
            if (type == SDL_EventType.SDL_EVENT_FINGER_CANCELED)
                Touches.Lose(place + 1);
            Touches.Release(place + 1, point);
            fingers[place] = default;
        }
    }

    private int Keep(SDL_FingerID finger)
    {
        var free = fingers.IndexOf(default);
        if (free < 0)
        {
            free = fingers.Count;
            fingers.Add(default);
        }
        fingers[free] = finger;
        return free;
    }

    private Vector2 Point(float x, float y) => View.FromWindow(new Vector2(x, y) * window.PixelsPerPoint);
}
