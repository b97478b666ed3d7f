using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The machine's sound device, as soon as it has one. It asks for sound on a thread of its own.</summary>
internal sealed unsafe class Speaker : ISoundDevice, IDisposable
{
    private const int Channels = 2;
    private const int FramesAtOnce = 1024;
    private const float SecondsBetweenLooks = 3;

    private readonly SilentDevice silence = new();
    private readonly int devicesAtStart;
    private SDL_AudioStream* stream;
    private float sinceLook;

    public Speaker()
    {
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        devicesAtStart = CountDevices();
        Open();
    }

    /// <summary>Sound is off while the game is paused.</summary>
    public void Play(bool isOn)
    {
        if (isOn)
            SDL_ResumeAudioStreamDevice(stream);
        else
            SDL_PauseAudioStreamDevice(stream);
    }

    /// <summary>SDL goes from device to device by itself, but not to the first one that comes.</summary>
    void ISoundDevice.Step(float seconds)
    {
        if (stream != null)
            return;
        silence.Step(seconds);
        sinceLook += seconds;
        if (sinceLook < SecondsBetweenLooks)
            return;
        sinceLook = 0;
        // ALSA names a device even where there is none, and complains in the terminal whenever that is tried.
        if (CountDevices() > devicesAtStart)
            Open();
    }

    public void Dispose() => SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

    private void Open()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundClip.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, 0);
        Play(true);
    }

    private static int CountDevices()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices?.Count ?? 0;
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
