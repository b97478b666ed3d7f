namespace Game.Assets.Audio;

/// <summary>
/// One source for the music and ten for the effects. A clip is built in or comes from the downloaded audio bundle; music
/// that needs the bundle waits for it, effects don't.
/// </summary>
public sealed class SoundPlayer : ISoundPlayer
{
    public const int MAX_SFX_PLAYER_COUNT = 10;
    private const string BundleName = "audio";

    private ViewObject? m_audioRoot;
    private IAudioBundle? request;
    private int sfxSlot;

    /// <summary>The downloaded bundle of sounds, none until it has arrived.</summary>
    public static Bundle? AudioAb { get; private set; }

    /// <summary>The music that is set; empty after a stop.</summary>
    public string CurrentBGM { get; private set; } = "";

    /// <summary>The music that starts once the bundle is there.</summary>
    public string WannaPlay { get; private set; } = "";

    public SoundSource? BgmAudioSource { get; private set; }

    public SoundSource[] SfxAudioSource { get; private set; } = [];

    private ViewObject AudioComponentRoot => m_audioRoot.IsAlive() ? m_audioRoot : m_audioRoot = new ViewObject("AudioRoot", World.Root);

    /// <summary>
    /// Runs at each start of the game. The sources outlive a restart and are used again; the audio bundle is dropped, so
    /// that the next sound that needs it gets the newest.
    /// </summary>
    public void Init()
    {
        LocalSoundName.Refresh();
        if (!BgmAudioSource.IsAlive())
            MakeSources();

        AudioAb?.Unload();
        AudioAb = null;
        request = null;
    }

    public void PlayBGM(string bgmName)
    {
        if (string.IsNullOrEmpty(bgmName) || !BgmAudioSource.IsAlive())
            return;

        if (bgmName == CurrentBGM)
        {
            // A battle's end has paused it, and the next battle may have the same.
            BgmAudioSource.Resume();
            WannaPlay = "";
            return;
        }

        WannaPlay = bgmName;
        if (!PlaySoundCore(BgmAudioSource, bgmName))
            return;

        CurrentBGM = bgmName;
        WannaPlay = "";
        SoundHelper.BGEventRecord = bgmName;
    }

    public void PlaySFX(string sfxName)
    {
        if (SfxAudioSource.Length == 0)
            return;

        PlaySoundCore(SfxAudioSource[sfxSlot], sfxName);
        sfxSlot = (sfxSlot + 1) % MAX_SFX_PLAYER_COUNT;
    }

    public void StopBGM()
    {
        CurrentBGM = "";
        WannaPlay = "";
        BgmAudioSource?.Stop();
    }

    public void PauseBGM(bool pause)
    {
        if (pause)
            BgmAudioSource?.Pause();
        else
            BgmAudioSource?.Resume();
    }

    void ISoundPlayer.StopSFX() => throw new NotImplementedException("Effects are short and end by themselves.");

    private static void PlayCore(SoundSource source, SoundClip? clip)
    {
        source.Clip = clip;
        source.Play();
    }

    private void MakeSources()
    {
        CurrentBGM = "";
        WannaPlay = "";
        sfxSlot = 0;
        BgmAudioSource = MakeSource("BgmPlayer");
        BgmAudioSource.Loop = true;
        SfxAudioSource = [.. Enumerable.Range(0, MAX_SFX_PLAYER_COUNT).Select(i => MakeSource($"SfxPlayer{i}"))];
    }

    private SoundSource MakeSource(string name) => new ViewObject(name, AudioComponentRoot).Add<SoundSource>();

    /// <summary>Whether the sound has been dealt with, if only by silence; false while the audio bundle is missing.</summary>
    private bool PlaySoundCore(SoundSource source, string name)
    {
        if (LocalSoundName.IsLocalSound(name))
        {
            PlayCore(source, LocalSoundName.Load(name));
            return true;
        }

        if (AudioAb == null)
        {
            DownloadAudioAb();
            return false;
        }

        if (AudioAb.Sound(name) is { } clip)
            PlayCore(source, clip);
        else
            Log.Info($"There is no sound {name}");
        return true;
    }

    private void DownloadAudioAb()
    {
        if (request != null || IAudioBundles.Instance is not { } bundles)
            return;

        var current = request = bundles.Open(bundles.AddressOf(BundleName));
        current.Request(bundle =>
        {
            // A restart since then has dropped this request.
            if (request != current)
                return;

            request = null;
            AudioAb = bundle;
            PlayWaitingMusic();
        });
    }

    private void PlayWaitingMusic()
    {
        string waiting = WannaPlay;
        if (AudioAb == null)
            return;

        // The player may have switched the music off since.
        WannaPlay = "";
        if (SoundHelper.isMusicOn)
            PlayBGM(waiting);
    }
}
