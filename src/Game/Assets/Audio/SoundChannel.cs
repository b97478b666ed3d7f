namespace Game.Assets.Audio;

public enum SoundChannel { SFX, BGM }
