namespace Game.Assets.Audio;

/// <summary>Body of "set_sound_chanel_mute_status".</summary>
public sealed record SoundChannelVO(SoundChannel Channel, bool Muted);
