namespace Engine.Sound;

/// <summary>
/// One playing of a clip. The game's thread starts, pauses and stops it, the sound's thread moves it on; each writes
/// only fields of its own, so neither ever waits for the other.
/// </summary>
internal sealed class Voice(SoundSource source, SoundClip clip)
{
    // Seconds that loudness takes to reach a new value, for a jump is heard as a click.
    private const float Fade = 0.006f;

    private volatile bool isPaused;
    private volatile bool isStopped;
    private volatile bool hasEnded;
    private int position;
    private float gain = -1;

    public bool IsPaused
    {
        get => isPaused;
        set => isPaused = value;
    }

    public bool IsOver => isStopped || hasEnded;

    /// <summary>Whether the mixer has nothing more to do for it: a stopped voice still fades out.</summary>
    public bool IsSilent => hasEnded || (isStopped && gain <= 0);

    /// <summary>The next frame to play.</summary>
    public int Position => Volatile.Read(ref position);

    public void Stop() => isStopped = true;

    /// <summary>Moves on in time without a sound.</summary>
    public void Skip(int frames)
    {
        gain = 0;
        if (isPaused || IsOver)
            return;

        long next = (long)position + frames;
        if (next < clip.Frames)
            Volatile.Write(ref position, (int)next);
        else if (source.Loop && clip.Frames > 0)
            Volatile.Write(ref position, (int)(next % clip.Frames));
        else
            hasEnded = true;
    }

    /// <summary>Adds the next frames to what the stereo buffer holds.</summary>
    public void AddTo(Span<float> stereo)
    {
        float target = isPaused || isStopped || source.Mute ? 0 : source.Volume;
        if (gain < 0)
            gain = target;

        if (gain == 0 && target == 0 && (isPaused || isStopped))
            return;

        short[]? samples = clip.SamplesIfReady();
        if (samples == null)
            return;

        int at = position;
        int right = clip.Channels - 1;
        float step = 1 / (Fade * SoundClip.Rate);
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            if (at >= clip.Frames)
            {
                if (!source.Loop || clip.Frames == 0)
                {
                    hasEnded = true;
                    break;
                }

                at = 0;
            }

            if (gain != target)
                gain = gain < target ? Math.Min(gain + step, target) : Math.Max(gain - step, target);

            int sample = at * clip.Channels;
            float scale = gain / 32768;
            stereo[i] += samples[sample] * scale;
            stereo[i + 1] += samples[sample + right] * scale;
            at++;
        }

        Volatile.Write(ref position, at);
    }
}
