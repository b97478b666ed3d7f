namespace Game.Assets.Audio;

/// <summary>The pools of the sound banks.</summary>
public static class SoundPoolIndex
{
    public const int Music = 0;
    public const int SFX = 1;

    /// <summary>Sounds that the scene brings with it; they need no bundle and no slot.</summary>
    public const int Predesigned = 2;

    public const int PoolMax = 3;
}
