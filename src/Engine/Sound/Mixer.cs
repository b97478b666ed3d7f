namespace Engine.Sound;

/// <summary>
/// Adds up what all sources play. A device pulls the sum from a thread of its own through <see cref="Fill"/>; without
/// one the sources keep time by the engine's clock, so that sounds end and loop in silence just the same.
/// </summary>
public static class Mixer
{
    // Below this the sum is left alone, above it bends towards 1: many sounds at once get dense, not distorted.
    private const float Knee = 0.75f;

    // Replaced, never changed, so the sound's thread can walk it at any time.
    private static volatile Voice[] voices = [];

    /// <summary>Where the sound goes; silent unless a program plugs in a real one.</summary>
    public static ISoundDevice Device { get; set; } = new SilentDevice();

    /// <summary>Writes the next stretch of sound: 32-bit floats at <see cref="SoundClip.Rate"/>, left before right.</summary>
    public static void Fill(Span<float> stereo)
    {
        stereo.Clear();
        foreach (var voice in voices)
        {
            if (!voice.IsSilent)
                voice.AddTo(stereo);
        }

        foreach (ref float sample in stereo)
        {
            float loudness = Math.Abs(sample);
            if (loudness > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((loudness - Knee) / (1 - Knee)), sample);
        }
    }

    /// <summary>Lets time pass without making a sound.</summary>
    public static void Skip(int frames)
    {
        foreach (var voice in voices)
            voice.Skip(frames);
    }

    internal static Voice Start(SoundSource source, SoundClip clip)
    {
        var voice = new Voice(source, clip);
        voices = [.. voices.Where(v => !v.IsSilent), voice];
        return voice;
    }

    internal static void Reset()
    {
        foreach (var voice in voices)
            voice.Stop();
        voices = [];
    }
}
