namespace Game.Decks.WheelWar;

/// <summary>
/// Both sides of the wheel war as the server takes them. A slot is 0 when empty, a card's own id, or for a stored card
/// minus one minus the slot that it had in the group it came from.
/// </summary>
public sealed class WheelWarPartyModifyVO
{
    /// <summary>The side's stored cards come from the server's attack groups. From 0 on the number names an archive.</summary>
    public const int StoredAttack = -2;

    public const int StoredDefence = -1;

    public int[][] attack = WheelWarDeckEditVO.ForEachGroup(_ => new int[DeckProxy.nTeamSize]);
    public int[][] defence = WheelWarDeckEditVO.ForEachGroup(_ => new int[DeckProxy.nTeamSize]);
    public int attackDepend = StoredAttack;
    public int defenceDepend = StoredDefence;

    public static int ParseDeck(DeckItemVO? card) => card is MirrorDeckItemVO stored ? stored.mirrorId : card?.gid ?? 0;

    public void ParseAtkModify(DeckItemVO?[][] groups) => attack = IdsOf(groups);

    public void ParseDefModify(DeckItemVO?[][] groups) => defence = IdsOf(groups);

    public bool IsEqual(WheelWarPartyModifyVO other) =>
        attackDepend == other.attackDepend && defenceDepend == other.defenceDepend && AllIds().SequenceEqual(other.AllIds());

    private static int[][] IdsOf(DeckItemVO?[][] groups) => Array.ConvertAll(groups, group => Array.ConvertAll(group, ParseDeck));

    private IEnumerable<int> AllIds() => attack.Concat(defence).SelectMany(group => group);
}
