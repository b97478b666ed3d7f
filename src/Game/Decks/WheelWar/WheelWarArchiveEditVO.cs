namespace Game.Decks.WheelWar;

/// <summary>An archive as the server has stored it.</summary>
public sealed class WheelWarArchiveEditVO : BaseVO
{
    public MirrorDeckItemVO?[]?[]? archive;
}
