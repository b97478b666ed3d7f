namespace Game.Assets.Audio;

/// <summary>
/// Asks for sounds on channels, with a playlist for the music. They are heard once a <see cref="SoundMediator"/> is
/// registered; the screens use <see cref="SoundHelper"/>.
/// </summary>
[StartupModel(27)]
public sealed class SoundProxy() : Proxy(NAME)
{
    public const string NAME = "sound";

    private readonly Dictionary<SoundChannel, bool> channelMuteStatus = [];
    private List<string> mainBGMPlaylist = [];

    public int CurrentBGMTrackIndex { get; private set; }

    public List<string> MainBGMPlaylist => [.. mainBGMPlaylist];

    public void PlaySound(string soundName, SoundChannel channel, int priority) =>
        SendNotification(ApplicationFacade.PLAY_SOUND, new SoundVO(soundName, channel, priority, Loop: false));

    /// <summary>Plays a list from its start; without one, the next track of the list given last.</summary>
    public void PlayMainBGM(IEnumerable<string>? playlist)
    {
        if (playlist != null)
        {
            mainBGMPlaylist = [.. playlist];
            CurrentBGMTrackIndex = -1;
        }

        if (mainBGMPlaylist.Count == 0)
            return;

        CurrentBGMTrackIndex = (CurrentBGMTrackIndex + 1) % mainBGMPlaylist.Count;
        PlaySound(SoundName.BGM_ROOT + mainBGMPlaylist[CurrentBGMTrackIndex], SoundChannel.BGM, 0);
    }

    public void PlayMainBGM(string soundName) => PlayMainBGM([soundName]);

    public void PlayDefaultMainBGM() =>
        PlayMainBGM(["game_track", "ambience_long", "ambience_long", "ambience_long", "ambience_long", "ambience_long"]);

    public bool GetChannelMuteStatus(SoundChannel channel) => channelMuteStatus.GetValueOrDefault(channel);

    public void SetChannelMuteStatus(SoundChannel channel, bool muted)
    {
        channelMuteStatus[channel] = muted;
        SendNotification(ApplicationFacade.SET_SOUND_CHANNEL_MUTE_STATUS, new SoundChannelVO(channel, muted));
    }
}
