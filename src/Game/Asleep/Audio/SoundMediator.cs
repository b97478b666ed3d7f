using System.Globalization;

namespace Game.Asleep.Audio;

/// <summary>Plays on a <see cref="SoundManager"/> what <see cref="SoundProxy"/> asks for.</summary>
public sealed class SoundMediator(SoundManager manager) : Mediator(NAME, manager)
{
    public const string NAME = "sound";

    private static SoundManager.Sound? currentBGMSoundInstance;
    private DeviceSoundCheckTimer? deviceSoundCheckTimer;

    private SoundManager Manager => (SoundManager)ViewComponent!;

    public override void OnRegister()
    {
        deviceSoundCheckTimer = new ViewObject("deviceSoundCheckTimer", Manager.Object).Add<DeviceSoundCheckTimer>();
        deviceSoundCheckTimer.Tick += CheckDeviceSound;
    }

    private static string ChannelEnumToString(SoundChannel channel) => ((int)channel).ToString(CultureInfo.InvariantCulture);

    [Hears(ApplicationFacade.SET_SOUND_CHANNEL_MUTE_STATUS)]
    private void Mute(SoundChannelVO channel) => Manager.SetChannelMuteStatus(ChannelEnumToString(channel.Channel), channel.Muted);

    [Hears(ApplicationFacade.PLAY_SOUND)]
    private void Play(SoundVO sound)
    {
        string channel = ChannelEnumToString(sound.Channel);
        Manager.SetChannelMuteStatus(channel, false);
        var instance = Manager.PlaySound(sound.Name, channel, sound.Priority, sound.Loop);
        if (sound.Channel != SoundChannel.BGM)
            return;

        if (currentBGMSoundInstance != null)
            Manager.StopSound(currentBGMSoundInstance);
        currentBGMSoundInstance = instance;
    }

    // On a desktop the music of other programs is no reason to be silent, so only the player's switch counts.
    private void CheckDeviceSound()
    {
        bool mute = !SoundHelper.isMusicOn;
        Log.Info($"deviceSoundCheckTimer, mute = {mute}\n");
        Manager.SetChannelMuteStatus(ChannelEnumToString(SoundChannel.BGM), mute);
    }
}
