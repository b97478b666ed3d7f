namespace Game.Assets.Audio;

/// <summary>The one front through which every screen makes sound. The player's two switches decide what is heard.</summary>
public static class SoundHelper
{
    private static readonly SoundPlayer m_newSoundPlayer = new();

    /// <summary>The music that started last; saved with a battle's replay.</summary>
    public static string BGEventRecord { get; set; } = "";

    public static bool isMusicOn => Preferences.GetInt("music", 1) == 1;

    public static bool isSFXOn => Preferences.GetInt("sfx", 1) == 1;

    public static void Init() => m_newSoundPlayer.Init();

    /// <summary>Plays an effect once; the priority is not looked at.</summary>
    public static void PlaySFX(string? name, int priority = 1)
    {
        if (!string.IsNullOrEmpty(name) && isSFXOn)
            m_newSoundPlayer.PlaySFX(name);
    }

    /// <summary>Stops a sound of the sound banks. Effects of <see cref="PlaySFX"/> play to their end.</summary>
    public static void StopSFX(string? name) => OTAStopSound(name);

    /// <summary>Sets the music, which always loops. False when the player has switched music off.</summary>
    public static bool PlayBG(string name, bool loop = true, int priority = 1)
    {
        if (!isMusicOn)
            return false;

        m_newSoundPlayer.PlayBGM(name);
        return true;
    }

    /// <summary>The music of the player's clan at home.</summary>
    public static void PlayDefaultBG()
    {
        var player = PlayerInfoProxy.Instance?.Data as PlayerInfo;
        PlayBG(player?.clan == ClanType.VALMOOR ? SoundName.BG_CHROME_VALMOOR : SoundName.BG_CHROME_ZIDAR, loop: false);
    }

    public static void StopBG() => m_newSoundPlayer.StopBGM();

    public static void PauseBG()
    {
        if (isMusicOn)
            m_newSoundPlayer.PauseBGM(true);
    }

    public static void ContinueBG()
    {
        if (isMusicOn)
            m_newSoundPlayer.PauseBGM(false);
    }

    /// <summary>Called when the game is paused and resumed, which changes no sound.</summary>
    public static void Mute(bool bMute)
    {
    }

    public static bool OTAPlaySound(string? soundName) => HasBanks(soundName) && OTASoundsManager.PlaySoundBySoundName(soundName!);

    public static bool OTAStopSound(string? soundName) => HasBanks(soundName) && OTASoundsManager.StopSoundBySoundName(soundName!);

    public static bool OTAPauseSound(string? soundName) => HasBanks(soundName) && OTASoundsManager.PauseSoundBySoundName(soundName!);

    public static bool OTAResumeSound(string? soundName) => HasBanks(soundName) && OTASoundsManager.ResumeSoundBySoundName(soundName!);

    private static bool HasBanks(string? soundName) => soundName != null && ISoundMiddleware.Instance != null;
}
