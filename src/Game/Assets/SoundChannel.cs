namespace Game.Assets;

public enum SoundChannel { SFX, BGM }
