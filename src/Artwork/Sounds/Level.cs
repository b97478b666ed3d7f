using System.Numerics;

namespace Artwork.Sounds;

/// <summary>How loud samples are, and how to change it.</summary>
internal static class Level
{
    // The ear judges short sounds by about this stretch.
    private const int Window = SoundClip.Rate / 20;

    // Below this the ear hears less and less.
    private const float LowestClear = 400;

    /// <summary>The mean level of the loudest twentieth of a second.</summary>
    public static float Loudest(ReadOnlySpan<float> samples)
    {
        float loudest = 0;
        for (int i = 0; i < samples.Length; i += Window / 2)
        {
            var window = samples[i..Math.Min(i + Window, samples.Length)];
            loudest = Math.Max(loudest, MathF.Sqrt(Power(window) / Window));
        }

        return loudest;
    }

    public static float Mean(ReadOnlySpan<float> samples) => MathF.Sqrt(Power(samples) / Math.Max(1, samples.Length));

    /// <summary>The samples as the ear weighs them: of two sounds with the same level, the deeper one is the softer.</summary>
    public static float[] AsHeard(ReadOnlySpan<float> samples)
    {
        float[] heard = new float[samples.Length];
        AsHeard(samples, heard);
        return heard;
    }

    public static void AsHeard(ReadOnlySpan<float> samples, Span<float> heard)
    {
        const float Keep = 1 / (1 + MathF.Tau * LowestClear / SoundClip.Rate);
        float last = 0, level = 0;
        for (int i = 0; i < heard.Length; i++)
        {
            level = Keep * (level + samples[i] - last);
            last = samples[i];
            heard[i] = level;
        }
    }

    public static float Peak(ReadOnlySpan<float> samples)
    {
        float peak = 0;
        foreach (float sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));

        return peak;
    }

    public static void Scale(Span<float> samples, float factor)
    {
        foreach (ref float sample in samples)
            sample *= factor;
    }

    public static short ToShort(float sample) => (short)Math.Clamp(MathF.Round(sample * 32767), short.MinValue, short.MaxValue);

    private static float Power(ReadOnlySpan<float> samples)
    {
        var powers = Vector<float>.Zero;
        int i = 0;
        for (; i <= samples.Length - Vector<float>.Count; i += Vector<float>.Count)
        {
            var few = new Vector<float>(samples[i..]);
            powers += few * few;
        }

        float power = Vector.Sum(powers);
        for (; i < samples.Length; i++)
            power += samples[i] * samples[i];

        return power;
    }
}
