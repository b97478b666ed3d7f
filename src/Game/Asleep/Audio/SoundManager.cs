namespace Game.Asleep.Audio;

/// <summary>
/// Plays each sound on a source of its own. Sounds belong to channels, which can be muted; on a channel a sound waits
/// until those of higher priority have ended.
/// </summary>
public sealed class SoundManager : Component
{
    public const string SoundLocationRootPath = "Sound/";
    public const string DefaultChannelName = "SFX";

    private static SoundManager? instance;

    private readonly Dictionary<Sound, SoundRow> sounds = [];
    private readonly Dictionary<string, bool> channelMuteStatus = [];

    /// <summary>A started sound has ended by itself.</summary>
    public event Action<Sound>? SoundComplete;

    public static SoundManager Instance =>
        instance.IsAlive() ? instance : instance = new ViewObject(nameof(SoundManager), World.Root).Add<SoundManager>();

    /// <summary>Starts at the next frame, or when nothing of higher priority plays on the channel any more.</summary>
    /// <exception cref="ArgumentException">There is no such sound.</exception>
    public Sound PlaySound(string soundName, string? channelName, int priority, bool bLoop)
    {
        channelName ??= DefaultChannelName;
        channelMuteStatus.TryAdd(channelName, false);
        Log.Info($"play sound {soundName} ");

        var clip = LocalSoundName.Load(soundName)
            ?? throw new ArgumentException("File not found in the ressources directory", SoundLocationRootPath + soundName);

        var source = Add<SoundSource>();
        source.Clip = clip;
        source.Loop = bLoop;
        var sound = new Sound(soundName, channelName, priority);
        sounds[sound] = new SoundRow(source);
        UpdateMuteStatus();
        return sound;
    }

    public void StopSound(Sound sound)
    {
        if (sounds.Remove(sound, out var row))
            Object.Remove(row.AudioSource);
    }

    public bool HasChannel(string channelName) => channelMuteStatus.ContainsKey(channelName);

    public bool GetChannelMuteStatus(string channelName) => channelMuteStatus.GetValueOrDefault(channelName);

    public void SetChannelMuteStatus(string channelName, bool muted)
    {
        channelMuteStatus[channelName] = muted;
        UpdateMuteStatus();
    }

    public bool HasHigherPrioritySoundsPlaying(Sound sound) =>
        sounds.Keys.Any(other => other != sound && other.ChannelName == sound.ChannelName && other.Priority < sound.Priority);

    protected override void Frame()
    {
        if (sounds.Count > 0)
            UpdateSounds();
    }

    private void UpdateSounds()
    {
        foreach (var (sound, row) in sounds.ToArray())
        {
            if (row.Started && !row.AudioSource.IsPlaying)
            {
                StopSound(sound);
                SoundComplete?.Invoke(sound);
            }
            else if (!row.Started && !HasHigherPrioritySoundsPlaying(sound))
            {
                row.AudioSource.Play();
                row.Started = true;
            }
        }
    }

    private void UpdateMuteStatus()
    {
        foreach (var (sound, row) in sounds)
            row.AudioSource.Mute = GetChannelMuteStatus(sound.ChannelName);
    }

    /// <summary>One playing of a sound. A smaller number is a higher priority.</summary>
    public sealed class Sound(string soundName, string channelName, int priority)
    {
        public string SoundName => soundName;

        public string ChannelName => channelName;

        public int Priority => priority;
    }

    private sealed class SoundRow(SoundSource source)
    {
        public SoundSource AudioSource => source;

        public bool Started { get; set; }
    }
}
