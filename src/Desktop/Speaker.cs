using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The machine's sound device, whenever it has one. It asks for sound on a thread of its own.</summary>
internal sealed unsafe class Speaker : ISoundDevice, IDisposable
{
    private const int Channels = 2;
    private const int FramesAtOnce = 1024;
    private const float SecondsBetweenLooks = 3;

    /// <summary>How long the game runs for each second that it was held up by a sound server that doesn't answer.</summary>
    private const int SecondsForEachHeldUp = 100;

    /// <summary>The device has asked for sound since the last look.</summary>
    private static volatile bool hasAsked;

    private readonly SilentDevice silence = new();
    private SDL_AudioStream* stream;
    private int? devices;
    private float sinceLook;
    private bool isSettling;

    public Speaker()
    {
        Connect();
        Open();
    }

    /// <summary>Sound is off while the game is paused.</summary>
    public void Play(bool isOn)
    {
        sinceLook = Math.Min(sinceLook, 0);
        hasAsked = false;
        if (isOn)
            SDL_ResumeAudioStreamDevice(stream);
        else
            SDL_PauseAudioStreamDevice(stream);
    }

    /// <summary>SDL goes from device to device by itself, but finds neither a first one nor a sound server that was restarted.</summary>
    void ISoundDevice.Step(float seconds)
    {
        if (stream == null)
            silence.Step(seconds);
        sinceLook += seconds;
        if (sinceLook < SecondsBetweenLooks)
            return;
        sinceLook = 0;
        if (isSettling)
        {
            isSettling = false;
            Open();
            return;
        }

        int? before = devices;
        devices = CountDevices();
        // When its server ends, a device leaves the list or falls silent, depending on the sound system.
        bool mustConnect = stream == null ? devices == null || devices != before : devices < before || !hasAsked;
        hasAsked = false;
        if (!mustConnect)
            return;
        Connect();
        // A server that is still starting may let the game wait for its device for half a minute.
        isSettling = devices != null;
    }

    public void Dispose() => SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

    /// <summary>Finds the sound system anew.</summary>
    private void Connect()
    {
        Dispose();
        stream = null;
        double begun = Clock.Source.Seconds;
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        sinceLook = (float)(begun - Clock.Source.Seconds) * SecondsForEachHeldUp;
        devices = CountDevices();
    }

    private void Open()
    {
        var wanted = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = SoundClip.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wanted, &Fill, 0);
        if (stream == null)
            return;
        // Or the game would take the sound server's device while that server is away, and keep it.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, SDL_GetCurrentAudioDriver());
        Play(true);
    }

    /// <summary>None where there is no sound system, or while its server is away.</summary>
    private static int? CountDevices()
    {
        using SDLArray<SDL_AudioDeviceID>? devices = SDL_GetAudioPlaybackDevices();
        return devices?.Count;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint user, SDL_AudioStream* stream, int missingBytes, int allBytes)
    {
        hasAsked = true;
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
