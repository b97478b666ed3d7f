using System.Numerics;
using System.Runtime.CompilerServices;

namespace Artwork.Sounds;

/// <summary>One note of an instrument, as samples.</summary>
/// <param name="Key">The pitch in semitones, see <see cref="Pitch"/>.</param>
/// <param name="Length">Seconds until the note is let go; 0 lets a struck one ring out.</param>
/// <param name="Bend">Semitones that the pitch glides by until the note's end.</param>
internal readonly record struct Tone(Timbre Timbre, double Key, double Length, double Bend = 0)
{
    private const int Rate = SoundClip.Rate;

    // Loudness and pitch move in straight lines from one block to the next.
    private const int Block = 64;

    private const double Inaudible = 0.0005;
    private const double HighestFrequency = 15000;
    private const double VibratoSpeed = 5.2;

    // A struck tone fades by 60 dB in this time, but is let go before that: its last part can't be heard.
    private const double Heard = 0.7;

    private readonly double ring = Timbre.Ring * Math.Pow(2, (60 - Key) / 30);

    /// <summary>Seconds until nothing is left to hear.</summary>
    public double Duration => !IsStruck ? Length + Timbre.Release
        : Length > 0 ? Math.Min(ring * Heard, Length + Timbre.Release)
        : ring * Heard;

    private bool IsStruck => Timbre.Ring > 0;

    public float[] Make()
    {
        int blocks = (int)Math.Ceiling(Duration * Rate / Block);
        float[] samples = new float[blocks * Block];
        double[] frequencies = Frequencies(blocks);
        var random = new Random((int)(Key * 8));

        foreach (var partial in Timbre.Partials)
        {
            // A struck tone starts in silence by itself; players that hold a tone don't move in step.
            if (Timbre.Chorus == 0)
            {
                AddSine(samples, frequencies, partial, 1, IsStruck ? 0 : random.NextDouble());
                continue;
            }

            double detune = Math.Pow(2, Timbre.Chorus / 24);
            AddSine(samples, frequencies, partial, detune, random.NextDouble());
            AddSine(samples, frequencies, partial with { Level = partial.Level * 0.45 }, 1 / detune, random.NextDouble());
        }

        if (Timbre.Noise > 0)
            AddNoise(samples, frequencies, random);

        // So that recipes can weigh instruments against each other by number.
        Level.Scale(samples, 0.2f / Math.Max(Level.Loudest(samples), 0.0001f));
        return samples;
    }

    private double[] Frequencies(int blocks)
    {
        double[] frequencies = new double[blocks];
        bool isSteady = Bend == 0 && Timbre.Snap == 0 && Timbre.Vibrato == 0;
        double steady = Pitch.Frequency(Key);
        if (isSteady)
        {
            Array.Fill(frequencies, steady);
            return frequencies;
        }

        for (int i = 0; i < blocks; i++)
        {
            double time = i * Block / (double)Rate;
            double offset = Bend * time / Duration
                + Timbre.Snap * Math.Exp(-time / 0.025)
                + Timbre.Vibrato * Math.Min(1, time / 0.5) * Math.Sin(Math.Tau * VibratoSpeed * time);
            frequencies[i] = steady * Math.Pow(2, offset / 12);
        }

        return frequencies;
    }

    private double Loudness(double time, double fade)
    {
        double loudness = time < Timbre.Attack ? Math.Pow(Math.Sin(time / Timbre.Attack * Math.PI / 2), 2) : 1;
        if (fade > 0)
            loudness *= Math.Exp(-6.9 * time / fade);

        double left = Duration - time;
        return left < Timbre.Release ? loudness * Math.Max(0, left / Timbre.Release) : loudness;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddSine(float[] samples, double[] frequencies, Partial partial, double detune, double phase)
    {
        int lanes = Vector<float>.Count;
        Span<float> sines = stackalloc float[lanes];
        Span<float> cosines = stackalloc float[lanes];
        Span<float> counts = stackalloc float[lanes];
        for (int i = 0; i < lanes; i++)
            counts[i] = i;

        var ramp = new Vector<float>(counts);
        Vector<float> laneSine = default, laneCosine = default;
        (float stepSine, float stepCosine) = (0, 1);
        double last = -1;
        double from = 0;

        for (int block = 0; block < frequencies.Length; block++)
        {
            double frequency = frequencies[block] * partial.Ratio * detune;
            double to = partial.Level * Loudness((block + 1) * Block / (double)Rate, ring * partial.Ring);
            bool hasFaded = to < Inaudible && to < from;
            if (frequency > HighestFrequency || (hasFaded && IsStruck))
                return;

            double step = frequency / Rate;
            if (frequency != last)
            {
                for (int i = 0; i < lanes; i++)
                    (sines[i], cosines[i]) = MathF.SinCos((float)(Math.Tau * step * i));

                (laneSine, laneCosine) = (new Vector<float>(sines), new Vector<float>(cosines));
                (stepSine, stepCosine) = MathF.SinCos((float)(Math.Tau * step * lanes));
                last = frequency;
            }

            var (startSine, startCosine) = MathF.SinCos((float)(Math.Tau * phase));
            var sine = laneCosine * startSine + laneSine * startCosine;
            var cosine = laneCosine * startCosine - laneSine * startSine;
            float slope = (float)((to - from) / Block);
            var level = new Vector<float>((float)from) + ramp * slope;
            var levelStep = new Vector<float>(slope * lanes);

            for (int i = block * Block; i < (block + 1) * Block; i += lanes)
            {
                (new Vector<float>(samples, i) + sine * level).CopyTo(samples, i);
                level += levelStep;
                (sine, cosine) = (sine * stepCosine + cosine * stepSine, cosine * stepCosine - sine * stepSine);
            }

            phase += step * Block;
            phase -= Math.Floor(phase);
            from = to;
        }
    }

    // White noise through a resonant band filter that follows the pitch.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddNoise(float[] samples, double[] frequencies, Random random)
    {
        uint state = (uint)random.Next(1, int.MaxValue);
        double noiseRing = Timbre.NoiseRing > 0 ? Timbre.NoiseRing : ring;
        float low = 0, band = 0, from = 0;
        float damping = (float)(1 / Timbre.NoiseFocus);

        for (int block = 0; block < frequencies.Length; block++)
        {
            double centre = Math.Min(frequencies[block] * Timbre.NoiseRatio, HighestFrequency);
            float tune = (float)Math.Tan(Math.PI * centre / Rate);
            float scale = 1 / (1 + tune * (tune + damping));
            // A narrow band lets less noise through, yet should sound as loud.
            double evenness = Math.Sqrt(Rate / (centre * 3 * damping));
            float to = (float)(Timbre.Noise * evenness * damping * Loudness((block + 1) * Block / (double)Rate, noiseRing));
            if (to < Inaudible && to < from && noiseRing > 0)
                return;

            float slope = (to - from) / Block;
            for (int i = block * Block; i < (block + 1) * Block; i++)
            {
                state ^= state << 13;
                state ^= state >> 17;
                state ^= state << 5;
                float white = (int)state / 2147483648f;
                float high = (white - (tune + damping) * band - low) * scale;
                float centred = band + tune * high;
                band = centred + tune * high;
                low += tune * centred * 2;
                samples[i] += centred * from;
                from += slope;
            }

            from = to;
        }
    }
}
