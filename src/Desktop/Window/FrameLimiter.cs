using static SDL.SDL3;

namespace Desktop;

/// <summary>Measures frames, and waits where the display would let more of them pass than the player wants.</summary>
internal sealed class FrameLimiter
{
    private const ulong Second = 1_000_000_000;

    /// <summary>A little early, so that the display's own beat decides where both are alike.</summary>
    private const float Early = 0.98f;

    private ulong last = SDL_GetTicksNS(), due;

    /// <summary>Waits until the next frame may begin, and tells how many seconds the last one took.</summary>
    public float Wait()
    {
        var now = SDL_GetTicksNS();
        if (due > now)
            SDL_DelayPrecise(due - now);
        now = SDL_GetTicksNS();
        var frame = (ulong)(Second * Early / Device.FrameRate);
        due = Math.Max(due + frame, now); // a slow frame is not made up for by hasty ones
        var seconds = (now - last) / (float)Second;
        last = now;
        return seconds;
    }
}
