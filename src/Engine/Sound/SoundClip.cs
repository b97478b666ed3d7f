namespace Engine.Sound;

/// <summary>
/// A sound that sources can play: 16-bit samples, mono or stereo. Its length is known from the start, while its samples
/// may be made on demand: the first device that wants to hear the clip has them made beside the game, and a run without
/// a device never makes any.
/// </summary>
public sealed class SoundClip : IThreadPoolWorkItem
{
    /// <summary>Frames a second, the same for every clip and for the mixer.</summary>
    public const int Rate = 44100;

    private readonly Lazy<short[]> samples;
    private int isAsked;

    public SoundClip(string name, int channels, short[] samples)
        : this(name, channels, samples.Length / channels, new Lazy<short[]>(samples))
    {
    }

    /// <param name="make">Gives the samples, frame by frame; runs once, on any thread.</param>
    public SoundClip(string name, int channels, int frames, Func<short[]> make)
        : this(name, channels, frames, new Lazy<short[]>(() => Make(name, frames * channels, make)))
    {
    }

    private SoundClip(string name, int channels, int frames, Lazy<short[]> samples)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(channels, 2);
        Name = name;
        Channels = channels;
        Frames = frames;
        this.samples = samples;
    }

    public string Name { get; }

    public int Channels { get; }

    public int Frames { get; }

    /// <summary>Length in seconds.</summary>
    public double Length => Frames / (double)Rate;

    /// <summary>All samples, left before right. Waits until they are made.</summary>
    public ReadOnlySpan<short> Samples => samples.Value;

    /// <summary>The samples if they are there by now; otherwise has them made and answers none. Never waits.</summary>
    internal short[]? SamplesIfReady()
    {
        if (samples.IsValueCreated)
            return samples.Value;

        if (Interlocked.Exchange(ref isAsked, 1) == 0)
            ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);

        return null;
    }

    void IThreadPoolWorkItem.Execute() => _ = samples.Value;

    // The mixer relies on the promised length, and a clip that can't be made is silent like a missing one.
    private static short[] Make(string name, int length, Func<short[]> make)
    {
        short[] whole = new short[length];
        try
        {
            short[] made = make();
            if (made.Length == length)
                return made;

            made.AsSpan(0, Math.Min(made.Length, length)).CopyTo(whole);
        }
        catch (Exception e)
        {
            Log.Exception(e, $"Making the sound {name}");
        }

        return whole;
    }
}
