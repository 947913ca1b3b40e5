using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Gives the mixer's samples to the loudspeakers, on a thread of the sound card. A machine without one plays silently.</summary>
internal sealed unsafe class SoundOutput : IDisposable
{
    private const int BlockSamples = 1024;

    private static bool isBroken;
    private readonly SDL_AudioStream* stream;
    private bool isPaused;

    public SoundOutput()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (stream is null)
            Log.Write($"There is no sound: {SDL_GetError()}.");
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public void Pause(bool on)
    {
        if (stream is null || on == isPaused)
            return;
        isPaused = on;
        if (on)
            SDL_PauseAudioStreamDevice(stream);
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    public void Dispose()
    {
        if (stream is not null)
            SDL_DestroyAudioStream(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint nothing, SDL_AudioStream* stream, int wantedBytes, int allBytes)
    {
        var samples = stackalloc float[BlockSamples];
        while (wantedBytes > 0)
        {
            Mix(new Span<float>(samples, BlockSamples));
            SDL_PutAudioStreamData(stream, (nint)samples, BlockSamples * sizeof(float));
            wantedBytes -= BlockSamples * sizeof(float);
        }
    }

    /// <summary>An error must not leave this thread, or it would end the game.</summary>
    private static void Mix(Span<float> samples)
    {
        try
        {
            if (!isBroken)
                Mixer.Fill(samples);
        }
        catch (Exception error)
        {
            isBroken = true;
            Log.Error("The sound failed and stays silent.", error);
        }
        if (isBroken)
            samples.Clear();
    }
}
