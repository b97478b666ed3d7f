namespace Game.Assets.Audio;

/// <summary>Body of "play_sound".</summary>
public sealed record SoundVO(string Name, SoundChannel Channel, int Priority, bool Loop);
