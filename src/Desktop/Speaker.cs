using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The machine's sound device. It asks for sound on a thread of its own.</summary>
internal sealed unsafe class Speaker : ISoundDevice, IDisposable
{
    private const int Channels = 2;
    private const int FramesAtOnce = 1024;

    private readonly SDL_AudioStream* stream;

    private Speaker(SDL_AudioStream* stream) => this.stream = stream;

    /// <summary>None where nothing can be heard.</summary>
    public static Speaker? TryOpen()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return null;
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundClip.Rate };
        SDL_AudioStream* stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, 0);
        if (stream != null)
            return new Speaker(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        return null;
    }

    /// <summary>Sound starts off, and is off while the game is paused.</summary>
    public void Play(bool isOn)
    {
        if (isOn)
            SDL_ResumeAudioStreamDevice(stream);
        else
            SDL_PauseAudioStreamDevice(stream);
    }

    void ISoundDevice.Step(float seconds)
    {
    }

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* stream, int missingBytes, int allBytes)
    {
        float* samples = stackalloc float[FramesAtOnce * Channels];
        while (missingBytes > 0)
        {
            int count = Math.Min(missingBytes / sizeof(float) + 1, FramesAtOnce * Channels) & ~1;
            Mixer.Fill(new Span<float>(samples, count));
            SDL_PutAudioStreamData(stream, (nint)samples, count * sizeof(float));
            missingBytes -= count * sizeof(float);
        }
    }
}
