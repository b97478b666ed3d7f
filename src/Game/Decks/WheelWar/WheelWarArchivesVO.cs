namespace Game.Decks.WheelWar;

/// <summary>Sets of three groups that the player has put aside.</summary>
public sealed class WheelWarArchivesVO : BaseVO
{
    /// <summary>By archive, group and slot.</summary>
    public MirrorDeckItemVO?[]?[]?[]? archives;

    /// <summary>The three groups of an archive; what is missing is empty.</summary>
    public MirrorDeckItemVO?[][] Get(int index)
    {
        var stored = archives?.ElementAtOrDefault(index) ?? [];
        return WheelWarDeckEditVO.ForEachGroup(group => stored.ElementAtOrDefault(group) ?? new MirrorDeckItemVO?[DeckProxy.nTeamSize]);
    }

    public void Set(int index, MirrorDeckItemVO?[]?[]? archive)
    {
        if (index >= 0 && index < archives?.Length)
            archives[index] = archive;
    }
}
