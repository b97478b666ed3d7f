namespace Engine.Sound;

/// <summary>
/// Plays one clip at a time, also while its object is hidden; a destroyed one falls silent. Without a clip it is silent
/// too, which is no error.
/// </summary>
public sealed class SoundSource : Component
{
    private Voice? voice;

    public SoundClip? Clip { get; set; }

    public bool Loop { get; set; }

    /// <summary>Loudness, 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>A muted source goes on in silence.</summary>
    public bool Mute { get; set; }

    /// <summary>Whether the clip has started and neither ended nor been stopped or paused.</summary>
    public bool IsPlaying => voice is { IsOver: false, IsPaused: false };

    /// <summary>Where in the clip the source is, in seconds.</summary>
    public double Time => voice is { IsOver: false } ? voice.Position / (double)SoundClip.Rate : 0;

    /// <summary>Plays the clip from its start, also when it plays already.</summary>
    public void Play()
    {
        Stop();
        if (Clip != null && this.IsAlive())
            voice = Mixer.Start(this, Clip);
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
    }

    public void Pause()
    {
        if (voice != null)
            voice.IsPaused = true;
    }

    public void Resume()
    {
        if (voice != null)
            voice.IsPaused = false;
    }

    protected internal override void Destroyed() => Stop();
}
